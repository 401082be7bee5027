#include "game/map/AStarPathBase.h"

#include "battle/units/Army.h"
#include "game/objects/QELObjectID.h"

DESCRIBE(AStarPathBase, Component) {}

DESCRIBE_ENUM(AStarPathBase::AStarResult) { MEMBERS(FOUND, NONEXISTENT); }

DESCRIBE_ENUM(AStarPathBase::TileState) { MEMBERS(WALKABLE, UNWALKABLE); }

Ref<QELAvatar>& AStarPathBase::mAvatar() {
  static Static<Ref<QELAvatar>> avatar;
  return *avatar;
}

// Some walk through walls; the wall breakers of the attacker go around at any price.
int AStarPathBase::WallCost(int ordinary) {
  const QELAvatar* avatar = mAvatar();
  if (avatar && avatar->throughWall()) return 0;
  const auto* army = fastCast<const Army>(avatar);
  return army && army->objectID == AID_Flamen && army->friend_() ? INFINITY_MAX : ordinary;
}

void AStarPathBase::onWake() { Clear(); }

void AStarPathBase::Clear() {
  mTiles.assign(width * height, {});
  onClosedList = 10;
}

MapPos AStarPathBase::Parent(const MapPos& cell) const {
  const int parent = mTiles[Index(cell.x, cell.y)].parent;
  return {parent % width, parent / width};
}

// Ends as soon as the target is seen, not when it is the cheapest. Among cells of equal cost the
// order of the heap decides, so its steps are part of the result that replays rely on.
AStarPathBase::AStarResult AStarPathBase::Search(const MapPos& start, const MapPos& target) {
  if (onClosedList > 1000000) Clear();
  onClosedList += 2;
  mOpenList.assign(1, 0);
  Open(start, 0, 0, target);
  while (mOpenList.size() > 1) {
    const int from = TakeCheapest();
    const int fromX = from % width, fromY = from / width;
    mTiles[from].list = onClosedList;
    for (int x = std::max(fromX - 1, 0); x <= std::min(fromX + 1, width - 1); ++x) {
      for (int y = std::max(fromY - 1, 0); y <= std::min(fromY + 1, height - 1); ++y) {
        Tile& tile = mTiles[Index(x, y)];
        if (tile.list == onClosedList || !CanEnter(x, y, target)) continue;
        const bool diagonal = x != fromX && y != fromY, open = tile.list == onClosedList - 1;
        const std::int64_t step = mTiles[from].g + (diagonal ? DIAGONAL_COST : NON_DIAGONAL_COST);
        if (open && step >= tile.g) continue;  // no cell costs less than the way to it
        const std::int64_t cost = step + ExtraCost(x, y);
        if (!open) {
          Open({x, y}, from, cost, target);
          if (target.Equals(x, y)) return AStarResult::FOUND;
        } else if (cost < tile.g) {
          tile.parent = from;
          tile.g = cost;
          tile.f = cost + tile.h;
          SiftUp(tile.place);
        }
      }
    }
  }
  return AStarResult::NONEXISTENT;
}

void AStarPathBase::Open(const MapPos& cell, int parent, std::int64_t cost, const MapPos& target) {
  const int h = NON_DIAGONAL_COST * (std::abs(cell.x - target.x) + std::abs(cell.y - target.y));
  const int index = Index(cell.x, cell.y), place = static_cast<int>(mOpenList.size());
  mTiles[index] = {onClosedList - 1, parent, place, h, cost, cost + h};
  mOpenList.push_back(index);
  SiftUp(place);
}

int AStarPathBase::TakeCheapest() {
  const int cheapest = mOpenList[1], last = mOpenList.back();
  mOpenList.pop_back();
  if (mOpenList.size() > 1) {
    Put(1, last);
    SiftDown(1);
  }
  return cheapest;
}

void AStarPathBase::Put(int place, int tile) {
  mOpenList[place] = tile;
  mTiles[tile].place = place;
}

void AStarPathBase::SiftUp(int place) {
  const int tile = mOpenList[place];
  for (; place > 1 && mTiles[tile].f <= mTiles[mOpenList[place / 2]].f; place /= 2) {
    Put(place, mOpenList[place / 2]);
  }
  Put(place, tile);
}

// Goes below children of equal cost, below the right one if both are.
void AStarPathBase::SiftDown(int place) {
  const int tile = mOpenList[place], end = static_cast<int>(mOpenList.size());
  while (true) {
    int next = place;
    std::int64_t least = mTiles[tile].f;
    for (const int child : {2 * place, 2 * place + 1}) {
      if (child >= end || mTiles[mOpenList[child]].f > least) continue;
      least = mTiles[mOpenList[child]].f;
      next = child;
    }
    if (next == place) break;
    Put(place, mOpenList[next]);
    place = next;
  }
  Put(place, tile);
}
