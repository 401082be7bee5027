/*
 * Keeps switched-off copies of templates and hands them out again, from pools shared by the whole
 * program or from the stocks of a SpawnPool. Both put a PoolMark on what they make, and giving
 * back reads it to find the list an instance belongs to. Taking looks for a living free instance
 * first, makes one if there is none, and places it before switching it on. References in the lists
 * turn null when their node is destroyed elsewhere, so readers test them.
 */
#include "engine/object/ObjectPool.h"

#include "engine/object/Scene.h"
#include "engine/time/Clock.h"

namespace {

// Tells of an instance whose it is. A copy of an instance belongs to no pool.
struct PoolMark : Component {
  Ref<const Node> original;
  Ref<SpawnPool> pool;  // none for those of ObjectPool
  bool free = false;
  DESCRIBED(PoolMark)
};
DESCRIBE(PoolMark, Component) {}

struct Pools {
  struct Pool {
    Ref<const Node> original;  // keeps the key from being used for another template
    std::vector<Ref<Node>> free;
  };
  Dictionary<const Object::Life*, Pool> all;
  Ref<Node> store;
};
Static<Pools> pools_;

// Above free instances; inactive, so that nothing below it wakes.
Node* store() {
  Ref<Node>& store = pools_->store;
  if (!store) {
    store = Node::create("Pool");
    store->active(false);
  }
  return store;
}

PoolMark& mark(Node& instance, const Node* original, SpawnPool* pool) {
  auto* const mark = instance.add<PoolMark>();
  mark->original = original;
  mark->pool = pool;
  return *mark;
}

// An instance that has not woken yet.
Node* makeFree(const Node* original, SpawnPool* pool) {
  Node* const made = Node::instantiate(original, store());
  // Its own switch goes off too: it is later moved out of the inactive store, and would otherwise
  // wake there before it has its place.
  made->active(false);
  mark(*made, original, pool).free = true;
  return made;
}

// Some may have been destroyed meanwhile.
Node* lastLiving(std::vector<Ref<Node>>& free) {
  // Takes from the back, so the one returned last is used first and the front holds those free for
  // longest. From {a, null, null} it drops both nulls and returns a.
  while (!free.empty()) {
    const Ref<Node> last = free.back();
    free.pop_back();
    if (last) return last;
  }
  return nullptr;
}

Node* use(Node* instance, Node* parent, Vec3 position, Quat rotation) {
  // Mark, parent and place are set while the node is off, so code that runs on switching it on
  // finds all of them final.
  instance->get<PoolMark>()->free = false;
  instance->parent(parent, false);
  instance->position(position);
  instance->rotation(rotation);
  instance->active(true);
  return instance;
}

}  // namespace

void ObjectPool::prepare(const Node* original, int count) {
  if (!original) return;
  // Made even for a count of 0, which is enough for take() and giveBack() to use the pool. Calls
  // add up: 5 and then 5 leave 10 free.
  Pools::Pool& pool = pools_->all[original->life()];
  pool.original = original;
  for (int i = 0; i < count; ++i) pool.free.emplace_back(makeFree(original, nullptr));
}

Node* ObjectPool::take(const Node* original, Vec3 position, Quat rotation) {
  if (!original) return nullptr;
  Pools::Pool* const pool = pools_->all.find(original->life());
  if (!pool) return Node::instantiate(original, position, rotation);
  Node* const free = lastLiving(pool->free);
  return use(free ? free : makeFree(original, nullptr), nullptr, position, rotation);
}

void ObjectPool::giveBack(Node* instance) {
  if (!instance) return;
  auto* const mark = instance->get<PoolMark>();
  if (mark && (mark->free || mark->pool)) return;
  // Marked before switching off: if code run by that gives the same instance back again, the inner
  // call ends at the check above and it is listed once.
  if (mark) mark->free = true;
  instance->active(false);
  // Switching off may have destroyed it. One without a mark, made by take() when there was no
  // pool, is only switched off.
  if (!instance->alive() || !mark || !mark->original) return;
  Pools::Pool* const pool = pools_->all.find(mark->original->life());
  if (!pool) return;
  instance->parent(store(), false);
  pool->free.emplace_back(instance);
}

void ObjectPool::clear() {
  // The table is emptied first, so code run by destroy() cannot change the lists being walked.
  // Instances in use stay; given back later, they find no pool and are only switched off.
  for (const auto& [life, pool] : std::exchange(pools_->all, {})) {
    for (const Ref<Node>& instance : pool.free) {
      if (instance) instance->destroy();
    }
  }
}

DESCRIBE(SpawnPool, Component) { PARTS(name); }

SpawnPool* SpawnPool::named(const std::string& name) {
  for (SpawnPool* pool : Scene::all<SpawnPool>()) {
    if (pool->name == name) return pool;
  }
  return nullptr;
}

SpawnPool::Stock& SpawnPool::stock(const Node* original) {
  Stock& stock = stocks_[original->life()];
  stock.original = original;
  return stock;
}

// None when the limit is reached.
Node* SpawnPool::add(Stock& stock) {
  // Destroyed instances leave the count first: with a limit of 3 and one of three destroyed, 2
  // remain and a new one may be made.
  std::erase(stock.instances, nullptr);
  if (stock.limit > 0 && static_cast<int>(stock.instances.size()) >= stock.limit) return nullptr;
  Node* const made = makeFree(stock.original, this);
  made->parent(&node(), false);
  stock.instances.emplace_back(made);
  return made;
}

void SpawnPool::prepare(const Node* original, int count) {
  Stock& stock = this->stock(original);
  for (int i = 0; i < count; ++i) {
    if (Node* made = add(stock)) stock.free.emplace_back(made);
  }
}

Node* SpawnPool::spawn(const Node* original, Vec3 position, Quat rotation) {
  if (!original) return nullptr;
  Stock& stock = this->stock(original);
  Node* instance = lastLiving(stock.free);
  if (!instance) instance = add(stock);
  return instance ? use(instance, &node(), position, rotation) : nullptr;
}

bool SpawnPool::isSpawned(const Node* instance) const {
  const auto* mark = instance ? instance->get<PoolMark>() : nullptr;
  return mark && mark->pool == this && !mark->free;
}

void SpawnPool::despawn(Node* instance) {
  if (!isSpawned(instance)) return;
  auto* const mark = instance->get<PoolMark>();
  mark->free = true;
  instance->active(false);
  // Code run by switching it off may have destroyed it; a dead node must not enter the free list.
  if (!instance->alive() || !mark->original) return;
  instance->parent(&node(), false);
  Stock& stock = this->stock(mark->original);
  stock.free.emplace_back(instance);
}

void SpawnPool::destroyInstances() {
  for (auto& [life, stock] : stocks_) {
    // Both lists are emptied before the first node goes, so code run by its destruction meets no
    // half-destroyed stock. Instances in use are destroyed as well.
    stock.free.clear();
    for (const Ref<Node>& instance : std::exchange(stock.instances, {})) {
      if (instance) instance->destroyNow();
    }
  }
}

void SpawnPool::onDestroy() { destroyInstances(); }

void SpawnPool::onFrame() {
  for (auto& [life, stock] : stocks_) {
    const int surplus = static_cast<int>(stock.free.size()) - stock.keep;
    if (stock.keep <= 0 || surplus <= 0) {
      stock.nextCheck = 0;
      continue;
    }
    if (stock.nextCheck > 0 && Clock::now() < stock.nextCheck) continue;
    // The first frame with a surplus only starts the wait. With keep 10, 17 free and the defaults,
    // nothing goes at first, 5 go after 5 seconds, 2 after 5 more, and then nextCheck returns to
    // 0.
    const int due = stock.nextCheck > 0 ? std::min(surplus, stock.destroyedAtOnce) : 0;
    for (int i = 0; i < due; ++i) {
      if (Node* oldest = stock.free.front()) oldest->destroy();
      stock.free.erase(stock.free.begin());
    }
    stock.nextCheck = Clock::now() + stock.keepTime;
  }
}
