// A map that is walked in an order every machine repeats: the order of insertion, where an entry
// added after removals takes the place freed last. While it is walked, entries may come and go: a
// new one joins the next walk, a removed one is skipped, and the one being visited stays valid
// until the walk moves on.
#pragma once

#include <cstdint>
#include <initializer_list>
#include <iterator>
#include <stdexcept>
#include <string>
#include <unordered_map>
#include <utility>
#include <vector>

template <class K, class V>
class Dictionary {
 public:
  using Entry = std::pair<const K, V>;

  Dictionary() = default;
  Dictionary(std::initializer_list<Entry> entries) {
    for (const Entry& entry : entries) (*this)[entry.first] = entry.second;
  }
  Dictionary(const Dictionary& other) { *this = other; }
  Dictionary(Dictionary&& other) noexcept { *this = std::move(other); }
  ~Dictionary() { clear(); }
  Dictionary& operator=(const Dictionary& other) {
    if (this == &other) return *this;
    clear();
    for (const Entry& entry : other) (*this)[entry.first] = entry.second;
    return *this;
  }
  Dictionary& operator=(Dictionary&& other) noexcept {
    if (this == &other) return *this;
    clear();
    std::swap(slots_, other.slots_);
    std::swap(free_, other.free_);
    std::swap(places_, other.places_);
    additions_ = std::max(additions_, other.additions_);
    return *this;
  }

  int size() const { return static_cast<int>(places_.size()); }
  bool empty() const { return places_.empty(); }
  bool contains(const K& key) const { return places_.contains(key); }

  V* find(const K& key) {
    const auto place = places_.find(key);
    return place == places_.end() ? nullptr : &slots_[place->second]->entry.second;
  }
  const V* find(const K& key) const { return const_cast<Dictionary*>(this)->find(key); }
  // The value under the key, or the default value when there is none.
  V get(const K& key) const {
    const V* value = find(key);
    return value ? *value : V();
  }
  V& at(const K& key) {
    if (V* value = find(key)) return *value;
    throw std::out_of_range("the dictionary has no such key");
  }
  const V& at(const K& key) const { return const_cast<Dictionary*>(this)->at(key); }

  V& operator[](const K& key) {
    if (V* value = find(key)) return *value;
    Slot* const slot = new Slot{{key, V()}, ++additions_};
    if (free_.empty()) {
      places_[key] = slots_.size();
      slots_.push_back(slot);
    } else {
      places_[key] = free_.back();
      slots_[free_.back()] = slot;
      free_.pop_back();
    }
    return slot->entry.second;
  }

  // Adds an entry under a new key; an existing one is left as it is and false returned.
  bool add(const K& key, V value) {
    if (contains(key)) return false;
    (*this)[key] = std::move(value);
    return true;
  }
  bool remove(const K& key) {
    const auto place = places_.find(key);
    if (place == places_.end()) return false;
    free_.push_back(place->second);
    Slot* const removed = std::exchange(slots_[place->second], nullptr);
    places_.erase(place);
    drop(removed);
    return true;
  }
  void clear() {
    places_.clear();
    free_.clear();
    for (Slot* slot : std::exchange(slots_, {})) drop(slot);
  }

  std::vector<K> keys() const {
    std::vector<K> all;
    all.reserve(places_.size());
    for (const Entry& entry : *this) all.push_back(entry.first);
    return all;
  }
  std::vector<V> values() const {
    std::vector<V> all;
    all.reserve(places_.size());
    for (const Entry& entry : *this) all.push_back(entry.second);
    return all;
  }

 private:
  struct Slot {
    Entry entry;
    std::uint64_t addition;  // entries added after a walk began do not belong to it
    int visitors = 0;
    bool removed = false;
  };

  static void drop(Slot* slot) {
    if (!slot) return;
    slot->removed = true;
    if (slot->visitors == 0) delete slot;
  }

  template <class Item>
  class Walk {
   public:
    explicit Walk(const Dictionary& owner) : owner_(owner), last_(owner.additions_) { visit(); }
    Walk(const Walk&) = delete;
    ~Walk() { leave(); }
    Item& operator*() const { return slot_->entry; }
    Item* operator->() const { return &slot_->entry; }
    Walk& operator++() {
      leave();
      ++place_;
      visit();
      return *this;
    }
    bool operator==(std::default_sentinel_t) const { return !slot_; }

   private:
    void visit() {
      for (; place_ < owner_.slots_.size(); ++place_) {
        slot_ = owner_.slots_[place_];
        if (!slot_ || slot_->addition > last_) continue;
        ++slot_->visitors;
        return;
      }
      slot_ = nullptr;
    }
    void leave() {
      if (slot_ && --slot_->visitors == 0 && slot_->removed) delete slot_;
    }
    const Dictionary& owner_;
    std::uint64_t last_;
    std::size_t place_ = 0;
    Slot* slot_ = nullptr;
  };

 public:
  auto begin() { return Walk<Entry>(*this); }
  auto begin() const { return Walk<const Entry>(*this); }
  std::default_sentinel_t end() const { return {}; }

 private:
  std::vector<Slot*> slots_;
  std::vector<std::size_t> free_;  // places of removed entries, the one freed last at the end
  std::unordered_map<K, std::size_t> places_;
  std::uint64_t additions_ = 0;
};
