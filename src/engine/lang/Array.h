// A list of fixed length. The mapper fills and writes it by other rules than a growing list, so it
// is a type of its own.
#pragma once

#include <algorithm>
#include <initializer_list>
#include <memory>
#include <stdexcept>

// Owns its items in one block whose length changes only by assignment or by being moved from. With
// length 0 there is no block: begin and end are both null, so loops need no special case.
template <class T>
class Array {
 public:
  using value_type = T;

  Array() = default;
  // The trailing () sets numbers to 0; a negative size counts as 0.
  explicit Array(int size) : items_(size > 0 ? new T[size]() : nullptr), size_(std::max(size, 0)) {}
  Array(std::initializer_list<T> items) : Array(static_cast<int>(items.size())) {
    std::copy(items.begin(), items.end(), begin());
  }
  Array(const Array& other) : Array(other.size_) { std::copy(other.begin(), other.end(), begin()); }
  Array(Array&& other) noexcept : items_(std::move(other.items_)), size_(other.size_) {
    // The moved pointer is null by now, so the length has to become 0 with it.
    other.size_ = 0;
  }
  // Taking other by value finishes any copying before this array changes; the old items end with
  // the parameter.
  Array& operator=(Array other) noexcept {
    std::swap(items_, other.items_);
    std::swap(size_, other.size_);
    return *this;
  }

  int size() const { return size_; }
  bool empty() const { return size_ == 0; }
  T& operator[](int i) { return items_[checked(i)]; }
  const T& operator[](int i) const { return items_[checked(i)]; }
  T* begin() { return items_.get(); }
  T* end() { return items_.get() + size_; }
  const T* begin() const { return items_.get(); }
  const T* end() const { return items_.get() + size_; }

  bool operator==(const Array& other) const {
    return std::equal(begin(), end(), other.begin(), other.end());
  }

 private:
  int checked(int i) const {
    if (i < 0 || i >= size_) throw std::out_of_range("array index out of range");
    return i;
  }

  std::unique_ptr<T[]> items_;
  int size_ = 0;
};
