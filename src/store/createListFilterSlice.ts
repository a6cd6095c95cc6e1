import {
  createSlice,
  nanoid,
  type PayloadAction,
  type SliceCaseReducers,
  type ValidateSliceCaseReducers,
} from '@reduxjs/toolkit'

/** Option of a picker. */
export type FilterOption = { text: string; value: string | null; key: string | number }

/** Option for selecting an RM, both in a menu and in `RmMultiPickerV2`. */
export type RmOption = FilterOption & { fullName: string; hrsCode: string | null; code: string | number }

/** Start or end of a date range. "" means no limit. */
export type DateBound = Date | ''

/** Fields that all list filters have in common. Setting `checkSearch` to true reloads the list. */
const common = { pageNumber: 0, pageSize: 10, rsId: '', scope: 'VIEW', checkSearch: false }

type ListFilter<Criteria> = Criteria & typeof common

function actionsOn<State extends typeof common>(initialState: State) {
  const list = nanoid()
  return {
    /** Creates a reducer that stores the payload in one field. */
    set:
      <Field extends keyof State>(field: Field) =>
      (state: State, { payload }: PayloadAction<State[Field]>) => {
        state[field] = payload
      },

    /**
     * Like `set`, but ignores actions that were dispatched for another list. Several lists use the same
     * action types.
     */
    setOnlyHere: <Field extends keyof State>(field: Field) => ({
      reducer: (state: State, { payload, meta }: PayloadAction<State[Field], string, { list: string }>) => {
        if (meta.list === list) state[field] = payload
      },
      prepare: (payload: State[Field]) => ({ payload, meta: { list } }),
    }),

    /**
     * Creates a reducer that updates several fields. Fields that are missing in the payload stay as they are.
     */
    setFields:
      <Field extends keyof State>(...fields: Field[]) =>
      (state: State, { payload }: PayloadAction<Partial<Pick<State, Field>>>) => {
        for (const field of fields) {
          const value = payload[field]
          if (value !== undefined) state[field] = value
        }
      },

    /** Creates a reducer that resets all fields except `checkSearch` and the given ones. */
    resetExcept:
      (...kept: (keyof State)[]) =>
      (state: State): State => {
        const next = { ...initialState, checkSearch: state.checkSearch }
        for (const field of kept) next[field] = state[field]
        return next
      },
  }
}

/**
 * Creates the slice for a list's search criteria. Slices with the same `name` respond to the same actions, so
 * one `getBranch` action sets the branch in several lists.
 */
export function createListFilterSlice<
  Criteria extends object,
  Reducers extends SliceCaseReducers<ListFilter<Criteria>>,
>(
  criteria: Criteria,
  defineActions: (
    kinds: ReturnType<typeof actionsOn<ListFilter<Criteria>>>,
  ) => ValidateSliceCaseReducers<ListFilter<Criteria>, Reducers>,
  name = 'contactlist',
) {
  const initialState = { ...common, ...criteria }
  return createSlice({ name, initialState, reducers: defineActions(actionsOn(initialState)) })
}
