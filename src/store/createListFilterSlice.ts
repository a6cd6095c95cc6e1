import {
  createSlice,
  nanoid,
  type PayloadAction,
  type SliceCaseReducers,
  type ValidateSliceCaseReducers,
} from '@reduxjs/toolkit'

/** An entry of a picker; choosing it stores its `value`. */
export type FilterOption = { text: string; value: string | null; key: string | number }

/** An RM among the options that all lists share: the fields after `key` are those that `RmMultiPickerV2` reads. */
export type RmOption = FilterOption & { fullName: string; hrsCode: string | null; code: string | number }

/** One end of a range of days; "" leaves it open. */
export type DateBound = Date | ''

/** While `checkSearch` is up, the list is asked to start over. */
const common = { pageNumber: 0, pageSize: 10, rsId: '', scope: 'VIEW', checkSearch: false }

type ListFilter<Criteria> = Criteria & typeof common

function actionsOn<State extends typeof common>(initialState: State) {
  const list = nanoid()
  return {
    /** Stores the payload in one field. */
    set:
      <Field extends keyof State>(field: Field) =>
      (state: State, { payload }: PayloadAction<State[Field]>) => {
        state[field] = payload
      },

    /** The same for this list alone: the name means something else to the others that have it. */
    own: <Field extends keyof State>(field: Field) => ({
      reducer: (state: State, { payload, meta }: PayloadAction<State[Field], string, { list: string }>) => {
        if (meta.list === list) state[field] = payload
      },
      prepare: (payload: State[Field]) => ({ payload, meta: { list } }),
    }),

    /** Stores those of the fields that the payload carries. */
    take:
      <Field extends keyof State>(...fields: Field[]) =>
      (state: State, { payload }: PayloadAction<Partial<Pick<State, Field>>>) => {
        for (const field of fields) {
          const value = payload[field]
          if (value !== undefined) state[field] = value
        }
      },

    /** Puts back everything but these fields. */
    resetBut:
      (...kept: (keyof State)[]) =>
      (state: State): State => {
        const next = { ...initialState, checkSearch: state.checkSearch }
        for (const field of kept) next[field] = state[field]
        return next
      },
  }
}

/**
 * The criteria of one list. Lists without a name of their own share one, so an action of one reaches every other
 * that has an action of the same name: they search together and share the options of their pickers.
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
