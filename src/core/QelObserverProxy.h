/*
 * Declares two observer interfaces and their proxies; the plain and Ex interfaces are unrelated
 * types, so neither can stand in for the other.
 */
#pragma once

namespace Gof {

struct IQelObserver {
  virtual ~IQelObserver() = default;
  DESCRIBED(IQelObserver)
};

struct IQelObserverEx {
  virtual ~IQelObserverEx() = default;
  DESCRIBED(IQelObserverEx)
};

struct QelObserverProxy {
  DESCRIBED(QelObserverProxy)
};

struct QelObserverProxyEx {
  DESCRIBED(QelObserverProxyEx)
};

}  // namespace Gof
