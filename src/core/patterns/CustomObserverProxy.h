// An observer list for one kind of data, whose observers may stop the others from being told.
#pragma once

namespace Gof {

template <class T>
struct ICustomObserver {
  virtual ~ICustomObserver() = default;
  // False keeps the news from the observers that were added earlier.
  virtual bool OnCustomDataChanged(T* dt, const Value& args) = 0;
};

template <class T>
class CustomObserverProxy final {
 public:
  static std::shared_ptr<CustomObserverProxy> NewInstance() {
    return std::shared_ptr<CustomObserverProxy>(new CustomObserverProxy);
  }

  void AddObserver(ICustomObserver<T>* obv) {
    const Observer observer(obv, &ICustomObserver<T>::OnCustomDataChanged);
    if (std::find(mObservers.begin(), mObservers.end(), observer) == mObservers.end()) {
      mObservers.push_back(observer);
    }
  }
  void RemoveObserver(ICustomObserver<T>* obv) {
    std::erase(mObservers, Observer(obv, &ICustomObserver<T>::OnCustomDataChanged));
  }
  void ClearObservers() { mObservers.clear(); }

  // The observer added last is called first.
  void Notify(T* dt, const Value& args) {
    std::erase_if(mObservers, [](const Observer& observer) { return observer.gone(); });
    for (std::size_t i = mObservers.size(); i-- > 0;) {
      if (i >= mObservers.size() || mObservers[i].gone()) continue;  // removed by another one
      const Observer told = mObservers[i];
      if (!told(dt, args)) return;
    }
  }

 private:
  using Observer = Delegate<bool(T*, const Value&)>;
  CustomObserverProxy() = default;
  std::vector<Observer> mObservers;
};

}  // namespace Gof
