// A map that is walked in an order every machine repeats: the order of insertion, where an entry
// added after removals takes the place freed last. While it is walked, entries may come and go: a
// new one joins the next walk, a removed one is skipped, and the one being visited stays valid
// until the walk moves on. Values never move in memory.
//
// Dictionaries that are filled alike share their keys: the rows of a table keep one set of names.
#pragma once

#include <bit>
#include <cstdint>
#include <initializer_list>
#include <iterator>
#include <memory>
#include <optional>
#include <stdexcept>
#include <string>
#include <utility>
#include <vector>

// Memory for items that never move. Whoever uses it makes and ends the items.
template <class T>
class StableRoom {
 public:
  explicit StableRoom(int count)
      : shift_(std::bit_width(static_cast<unsigned>(std::max(count, 4)) - 1)) {}
  StableRoom(const StableRoom&) = delete;
  ~StableRoom() {
    for (T* block : blocks_) ::operator delete(block);
  }
  // The first block has room for 2^shift items, each further one for as many as all before it.
  T* at(std::uint32_t place) const {
    const int block = std::bit_width(place >> shift_);
    return blocks_[block] + (block == 0 ? place : place - (1u << (shift_ + block - 1)));
  }
  T* make(std::uint32_t place) {
    const std::size_t block = std::bit_width(place >> shift_);
    if (block == blocks_.size()) {
      const std::size_t size = sizeof(T) << (shift_ + std::max<int>(block, 1) - 1);
      blocks_.push_back(static_cast<T*>(::operator new(size)));
    }
    return at(place);
  }

 private:
  int shift_;
  std::vector<T*> blocks_;
};

template <class K, class V>
class Dictionary {
  struct Body;
  template <class Item>
  struct Pair {
    const K& first;
    Item& second;
  };

 public:
  Dictionary() = default;
  Dictionary(std::initializer_list<std::pair<const K, V>> entries) {
    reserve(static_cast<int>(entries.size()));
    for (const auto& [key, value] : entries) (*this)[key] = value;
  }
  Dictionary(const Dictionary& other) { *this = other; }
  Dictionary(Dictionary&& other) noexcept : body_(std::exchange(other.body_, nullptr)) {}
  ~Dictionary() { clear(); }
  Dictionary& operator=(const Dictionary& other) {
    if (this == &other) return *this;
    Dictionary copy;
    copy.reserveLike(other);
    for (const auto& [key, value] : other) copy.append(key) = value;
    return *this = std::move(copy);
  }
  Dictionary& operator=(Dictionary&& other) noexcept {
    if (this == &other) return *this;
    clear();
    std::swap(body_, other.body_);
    return *this;
  }

  int size() const { return body_ ? body_->size() : 0; }
  bool empty() const { return size() == 0; }
  bool contains(const K& key) const { return find(key) != nullptr; }

  V* find(const K& key) {
    const int place = body_ ? body_->placeOf(key) : nowhere;
    return place == nowhere ? nullptr : body_->at(place);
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
    V* const value = find(key);
    return value ? *value : append(key);
  }
  // A new entry for a key that is known to be missing.
  V& append(const K& key) {
    if (!body_) body_ = Body::make(4, nullptr);
    return body_->append(key);
  }
  // Adds an entry under a new key; an existing one is left as it is and false returned.
  bool add(const K& key, V value) {
    if (contains(key)) return false;
    append(key) = std::move(value);
    return true;
  }
  bool remove(const K& key) {
    const int place = body_ ? body_->placeOf(key) : nowhere;
    if (place == nowhere) return false;
    body_->remove(place);
    return true;
  }
  void clear() {
    if (Body* const body = std::exchange(body_, nullptr)) Body::drop(body);
  }

  // Makes room in an empty dictionary.
  void reserve(int count) {
    if (!body_ && count > 0) body_ = Body::make(count, nullptr);
  }
  // The same for the keys of another one, which are expected to come in the same order.
  void reserveLike(const Dictionary& other) {
    if (!body_ && other.size() > 0)
      body_ = Body::make(other.size(), other.body_->holes ? nullptr : other.body_->keys);
  }
  // The key that is expected next, and known to be missing.
  const K* expected() const { return body_ ? body_->expected() : nullptr; }

  // Gives all values in order to a call that neither adds nor removes any: much faster than a walk.
  template <class Call>
  void each(const Call& call) const {
    const V* value = nullptr;
    for (int place = 0; body_ && place < body_->places; ++place) {
      // They lie side by side; further blocks of memory begin at 0 and powers of two behind the
      // room.
      const int behind = place - body_->room;
      value = place > 0 && (behind & (behind - 1)) != 0 ? value + 1 : body_->at(place);
      if (body_->isTaken(place)) call(*value);
    }
  }

  std::vector<K> keys() const {
    std::vector<K> all;
    all.reserve(size());
    for (const auto& [key, value] : *this) all.push_back(key);
    return all;
  }
  std::vector<V> values() const {
    std::vector<V> all;
    all.reserve(size());
    for (const auto& [key, value] : *this) all.push_back(value);
    return all;
  }

 private:
  static constexpr int nowhere = -1;
  static constexpr int searchable = 8;  // so few keys are searched one by one

  // Keys by place. All of them differ, except from those of removed entries.
  struct Keys {
    explicit Keys(int count) : room(count) {}
    ~Keys() { cut(0); }
    const K& at(int place) const { return *room.at(place); }
    void cut(int length) {
      while (count > length) room.at(--count)->~K();
    }
    void put(int place, const K& key) {
      if (place < count) {
        *room.at(place) = key;
      } else {
        new (room.make(place)) K(key);
        ++count;
      }
      if (table.empty() && count <= searchable) return;
      if (seated * 2 < static_cast<int>(table.size())) return seat(place);
      table.assign(std::bit_ceil(static_cast<std::size_t>(count) * 4), nowhere);
      seated = 0;
      for (int each = 0; each < count; ++each) seat(each);
    }

    // A key is looked for from its first seat up to an empty one. Seats are never given up before
    // the next table.
    std::size_t firstSeat(const K& key) const {
      return (std::hash<K>()(key) * 0x9E3779B97F4A7C15u >> 32) & (table.size() - 1);
    }
    std::size_t nextSeat(std::size_t seat) const { return (seat + 1) & (table.size() - 1); }
    void seat(int place) {
      std::size_t seat = firstSeat(at(place));
      while (table[seat] != nowhere) seat = nextSeat(seat);
      table[seat] = place;
      ++seated;
    }
    static void release(Keys* keys) {
      if (--keys->holders == 0) delete keys;
    }

    StableRoom<K> room;
    int count = 0;
    int holders = 1;         // dictionaries, and walks under way
    int seated = 0;          // seats taken in the table
    std::vector<int> table;  // places by the hash of their keys, once there are many
  };

  // Places of removed entries, the one freed last at the end.
  struct Holes {
    std::vector<int> free;
    std::vector<bool> at;
  };

  // Whoever visits a value keeps it valid, and the body. A removed one ends with its last visit.
  struct Visit {
    int place = nowhere;
    bool removed = false;
    Visit* outer = nullptr;
  };

  // The entries. The first values lie behind it.
  struct alignas(V) alignas(void*) Body {
    static Body* make(int room, Keys* shared) {
      void* const memory = ::operator new(sizeof(Body) + room * sizeof(V));
      Body* const body = new (memory) Body;
      body->room = room;
      body->keys = shared ? shared : new Keys(room);
      if (shared) ++shared->holders;
      return body;
    }
    static void drop(Body* body) {
      Visit last;
      body->enter(last);
      body->dropped = true;
      const int count = std::exchange(body->places, 0);
      for (int place = 0; place < count; ++place) {
        if (!body->isTaken(place)) continue;
        if (last.outer) {
          body->end(place);
        } else {
          body->at(place)->~V();
        }
      }
      body->quit(last);
    }

    int size() const { return places - (holes ? static_cast<int>(holes->free.size()) : 0); }
    bool isTaken(int place) const { return !holes || !holes->at[place]; }
    V* at(int place) {
      return place < room ? reinterpret_cast<V*>(this + 1) + place : more->at(place - room);
    }
    V* make(int place) {
      if (place < room) return at(place);
      if (!more) more = std::make_unique<StableRoom<V>>(room);
      return more->make(place - room);
    }

    int placeOf(const K& key) const {
      const auto isHere = [&](int place) {
        return place < places && isTaken(place) && keys->at(place) == key;
      };
      if (keys->table.empty()) {
        int place = 0;
        while (place < places && !isHere(place)) ++place;
        return place < places ? place : nowhere;
      }
      std::size_t seat = keys->firstSeat(key);
      while (keys->table[seat] != nowhere && !isHere(keys->table[seat]))
        seat = keys->nextSeat(seat);
      return keys->table[seat];
    }
    const K* expected() const {
      return !holes && places < keys->count ? &keys->at(places) : nullptr;
    }

    V& append(const K& key) {
      // A place that was freed under a walk still belongs to it.
      const bool fills = holes && !visits;
      const int place = fills ? holes->free.back() : places;
      setKey(place, key);
      V* const value = new (make(place)) V();
      if (fills) {
        holes->at[place] = false;
        holes->free.pop_back();
        if (holes->free.empty()) holes.reset();
      } else {
        ++places;
        if (holes) holes->at.push_back(false);
      }
      return *value;
    }
    // Keys that others use as well can only be added to.
    void setKey(int place, const K& key) {
      if (place < keys->count && keys->at(place) == key) return;
      if (keys->holders == 1) {
        keys->cut(places);
      } else if (place < keys->count || holes) {
        auto* const own = new Keys(places + 1);
        for (int each = 0; each < places; ++each) own->put(each, keys->at(each));
        Keys::release(std::exchange(keys, own));
      }
      keys->put(place, key);
    }
    void remove(int place) {
      if (!holes) holes = std::make_unique<Holes>(Holes{{}, std::vector<bool>(places)});
      holes->at[place] = true;
      holes->free.push_back(place);
      end(place);
    }

    void enter(Visit& visit) {
      visit.outer = visits;
      visits = &visit;
    }
    void end(int place) {
      Visit last{place};
      enter(last);
      for (Visit* visit = visits; visit; visit = visit->outer)
        visit->removed |= visit->place == place;
      quit(last);
    }
    void leave(Visit& visit) {
      const int place = std::exchange(visit.place, nowhere);
      if (!std::exchange(visit.removed, false)) return;
      for (const Visit* other = visits; other; other = other->outer) {
        if (other->place == place) return;
      }
      at(place)->~V();
    }
    void quit(Visit& visit) {
      leave(visit);
      Visit** link = &visits;
      while (*link != &visit) link = &(*link)->outer;
      *link = visit.outer;
      if (!dropped || visits) return;
      Keys::release(keys);
      this->~Body();
      ::operator delete(this);
    }

    Keys* keys = nullptr;
    std::unique_ptr<StableRoom<V>> more;  // where the room behind this has run out
    std::unique_ptr<Holes> holes;         // none when there are none
    Visit* visits = nullptr;              // the latest first
    int places = 0;
    int room = 0;
    bool dropped = false;  // by the dictionary; the last visit ends the body
  };

  template <class Item>
  class Walk {
   public:
    explicit Walk(Body* body) : body_(body), end_(body ? body->places : 0) {
      if (!body) return;
      keys_ = body->keys;
      ++keys_->holders;
      body->enter(visit_);
      visit();
    }
    Walk(const Walk&) = delete;
    ~Walk() {
      if (!body_) return;
      Keys::release(keys_);
      body_->quit(visit_);
    }
    Pair<Item>& operator*() & { return *entry_; }
    Pair<Item> operator*() && { return *entry_; }
    Pair<Item>* operator->() { return &*entry_; }
    Walk& operator++() {
      body_->leave(visit_);
      ++place_;
      visit();
      return *this;
    }
    bool operator==(std::default_sentinel_t) const { return !entry_; }

   private:
    void visit() {
      entry_.reset();
      const int end = std::min(end_, body_->places);
      while (place_ < end && !body_->isTaken(place_)) ++place_;
      if (place_ >= end) return;
      visit_.place = place_;
      entry_.emplace(keys_->at(place_), *body_->at(place_));
    }

    Body* body_;
    Keys* keys_ = nullptr;
    Visit visit_;
    int place_ = 0;
    int end_;  // what is added later belongs to the next walk
    std::optional<Pair<Item>> entry_;
  };

 public:
  auto begin() { return Walk<V>(body_); }
  auto begin() const { return Walk<const V>(body_); }
  std::default_sentinel_t end() const { return {}; }

 private:
  Body* body_ = nullptr;  // none while it is empty
};
