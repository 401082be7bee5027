// Observer lists that data records hold for the screens that show them. The observer added last is
// called first; one that has been destroyed is skipped and leaves the list.
#pragma once

namespace Gof {

struct IQelObserver {
  virtual ~IQelObserver() = default;
  virtual void OnDataChanged() = 0;
  DESCRIBED(IQelObserver)
};

struct IQelObserverEx {
  virtual ~IQelObserverEx() = default;
  virtual void OnDataChanged(const Value& sub) = 0;
  DESCRIBED(IQelObserverEx)
};

class QelObserverProxy {
 public:
  static std::shared_ptr<QelObserverProxy> NewInstance();

  void AddObserver(IQelObserver* obv);  // once
  void RemoveObserver(IQelObserver* obv);
  void ClearObservers();
  void OnDataChanged();

 private:
  QelObserverProxy() = default;
  std::vector<Delegate<void()>> mObservers;
};

// Tells its observers which record has changed.
class QelObserverProxyEx {
 public:
  static std::shared_ptr<QelObserverProxyEx> NewInstance(Value subject);

  void AddObserver(IQelObserverEx* obv);
  void RemoveObserver(IQelObserverEx* obv);
  void ClearObservers();
  void OnDataChanged();

 private:
  explicit QelObserverProxyEx(Value subject) : mSubject(std::move(subject)) {}
  Value mSubject;
  std::vector<Delegate<void(const Value&)>> mObservers;
};

}  // namespace Gof
