// Rows and cards that the screens of pet battles share.
#pragma once

#include "ui/lists/InfiniteScrollView.h"
#include "ui/lists/ScrollItem.h"

class Node;
class PlayerAvatar;

namespace QelPet {
class UIPetCard;
struct PlayerInfo;
struct PlayerPetPvpData;

struct ListLook {
  int rows = 10;  // that are alive
  bool fromTop = false;
  int passed = 2;  // see InfiniteScrollView::OutViewNumber
  bool keepsPlace = false;
};

// Fills the list around the template of its rows. The list is made at the first call.
void fillList(Ref<ZVTools::InfiniteScrollView>& list, ZVTools::ScrollItem* pfb, Node* panel,
              const std::vector<Value>& rows, const ListLook& look,
              const ZVTools::InfiniteScrollView::ItemDlg& onRow = {});

template <class T>
std::vector<Value> rowsOf(const std::vector<std::shared_ptr<T>>& records) {
  return std::vector<Value>(records.begin(), records.end());
}

// The line-up of a side, each pet on the card for its place. Without a side the cards are empty.
void showLineUp(const std::vector<Ref<UIPetCard>>& cards, const PlayerPetPvpData* side);
void showPlayer(const Ref<PlayerAvatar>& portrait, int avatar, int frame);
void tip(const std::string& message);  // none for the empty one

}  // namespace QelPet
