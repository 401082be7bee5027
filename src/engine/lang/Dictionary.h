// A map that is walked in an order every machine repeats: the order of insertion, where an entry
// added after removals takes the place freed last. Entries keep their address while they live, and
// a walk survives insertion, removal and clearing.
#pragma once

#include <initializer_list>
#include <memory>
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
  Dictionary(Dictionary&&) noexcept = default;
  Dictionary& operator=(const Dictionary& other) {
    if (this == &other) return *this;
    clear();
    for (const Entry& entry : other) (*this)[entry.first] = entry.second;
    return *this;
  }
  Dictionary& operator=(Dictionary&&) noexcept = default;

  int size() const { return static_cast<int>(places_.size()); }
  bool empty() const { return places_.empty(); }
  bool contains(const K& key) const { return places_.contains(key); }

  V* find(const K& key) {
    const auto place = places_.find(key);
    return place == places_.end() ? nullptr : &slots_[place->second]->second;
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
    const auto [place, added] = places_.try_emplace(key, 0);
    if (!added) return slots_[place->second]->second;
    auto entry = std::make_unique<Entry>(key, V());
    if (free_.empty()) {
      place->second = slots_.size();
      slots_.push_back(std::move(entry));
    } else {
      place->second = free_.back();
      free_.pop_back();
      slots_[place->second] = std::move(entry);
    }
    return slots_[place->second]->second;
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
    const std::size_t slot = place->second;
    places_.erase(place);
    free_.push_back(slot);
    const std::unique_ptr<Entry> removed = std::move(slots_[slot]);  // its end may call back
    return true;
  }
  void clear() {
    places_.clear();
    free_.clear();
    const auto removed = std::move(slots_);
    slots_.clear();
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

  template <class Owner, class Item>
  class Walk {
   public:
    Walk(Owner* owner, std::size_t slot) : owner_(owner), slot_(slot) { skipFree(); }
    Item& operator*() const { return *owner_->slots_[slot_]; }
    Item* operator->() const { return owner_->slots_[slot_].get(); }
    Walk& operator++() {
      ++slot_;
      skipFree();
      return *this;
    }
    // The end moves while the dictionary is changed, so a walk ends where its slots end.
    bool operator!=(const Walk&) const { return slot_ < owner_->slots_.size(); }

   private:
    void skipFree() {
      while (slot_ < owner_->slots_.size() && !owner_->slots_[slot_]) ++slot_;
    }
    Owner* owner_;
    std::size_t slot_;
  };
  auto begin() { return Walk<Dictionary, Entry>(this, 0); }
  auto end() { return Walk<Dictionary, Entry>(this, slots_.size()); }
  auto begin() const { return Walk<const Dictionary, const Entry>(this, 0); }
  auto end() const { return Walk<const Dictionary, const Entry>(this, slots_.size()); }

 private:
  std::vector<std::unique_ptr<Entry>> slots_;
  std::vector<std::size_t> free_;
  std::unordered_map<K, std::size_t> places_;
};
