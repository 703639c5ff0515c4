/*
 * Builds the app's one Redux store while the module loads, with its middleware, its persistence
 * and the root saga. An action passes thunk, then the promise step, then the sagas and the
 * reducer. Importing this module is therefore enough to start reading storage and running sagas.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { applyMiddleware, combineReducers, createStore, type Middleware } from 'redux';
import { persistReducer, persistStore } from 'redux-persist';
import createSagaMiddleware from 'redux-saga';
import thunk from 'redux-thunk';
import { logEvent } from '@/api/logging/analytics';
import { restore } from '@/store/restore';
import { setRootStore } from '@/store/rootStore';
import { slices } from '@/store/slices';
import type { RootState, RootStore } from '@/store/state';
import { rootSaga } from './rootSaga';

/**
 * The result of a promise is dispatched from the start of the chain, so it may itself be a thunk.
 * A rejection goes back to the caller.
 */
const promise: Middleware =
  ({ dispatch }) =>
  (next) =>
  (action) =>
    action instanceof Promise ? action.then(dispatch) : next(action);

function build() {
  const saga = createSagaMiddleware();
  const reducer = persistReducer<RootState>(
    { key: 'root', storage: AsyncStorage, whitelist: ['persistContent', 'done'], stateReconciler: restore },
    combineReducers(slices),
  );
  // The saga middleware must be mounted here before saga.run, which throws otherwise.
  const made = createStore(reducer, applyMiddleware(thunk, promise, saga));
  const persistor = persistStore(made);
  saga.run(rootSaga);
  const store = made as unknown as RootStore;
  setRootStore(store);
  return { store, persistor };
}

/**
 * Reports the error and throws it again, so the import fails rather than handing out an undefined
 * store.
 */
function buildAndReport() {
  try {
    return build();
  } catch (error) {
    logEvent('store_not_built', { except: String(error) });
    throw error;
  }
}

const { store, persistor } = buildAndReport();

export default store;
export { persistor };
