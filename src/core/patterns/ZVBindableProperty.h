// Values that tell their subscribers when, and only when, they change. In JSON and tables they are
// written as the plain value. Assigning a plain value to a field of such a type makes it anew,
// which drops its subscribers; Value(x) keeps them.
#pragma once

namespace ZVFramework {

template <class T>
class ZVBindableProperty {
 public:
  ZVBindableProperty(const ZVBindableProperty& other) : mVal(other.mVal) {}
  ZVBindableProperty& operator=(const ZVBindableProperty& other) {
    mVal = other.mVal;
    Reset();
    return *this;
  }

  const T& Value() const { return mVal; }
  void Value(const T& value) {
    if (mVal == value) return;
    mVal = value;
    mOnValueChanged(value);
  }

  void Subscribe(const Delegate<void(T)>& dlg) {
    if (!mOnValueChanged.contains(dlg)) mOnValueChanged += dlg;
  }
  void UnSubscribe(const Delegate<void(T)>& dlg) { mOnValueChanged -= dlg; }
  void Reset() { mOnValueChanged.clear(); }  // keeps the value

 protected:
  ZVBindableProperty() = default;
  explicit ZVBindableProperty(T value) : mVal(std::move(value)) {}

 private:
  T mVal{};
  Event<T> mOnValueChanged;
};

class ZVBoolProperty : public ZVBindableProperty<bool> {
 public:
  ZVBoolProperty() = default;
  ZVBoolProperty(bool b) : ZVBindableProperty(b) {}
  DESCRIBED(ZVBoolProperty)
};

class ZVByteProperty : public ZVBindableProperty<unsigned char> {
 public:
  ZVByteProperty() = default;
  ZVByteProperty(unsigned char b) : ZVBindableProperty(b) {}
  DESCRIBED(ZVByteProperty)
};

class ZVIntProperty : public ZVBindableProperty<int> {
 public:
  ZVIntProperty() = default;
  ZVIntProperty(int i) : ZVBindableProperty(i) {}
  DESCRIBED(ZVIntProperty)
};

class ZVStringProperty : public ZVBindableProperty<std::string> {
 public:
  ZVStringProperty() = default;
  ZVStringProperty(std::string s) : ZVBindableProperty(std::move(s)) {}
  ZVStringProperty(const char* s) : ZVBindableProperty(s) {}
  DESCRIBED(ZVStringProperty)
};

}  // namespace ZVFramework
