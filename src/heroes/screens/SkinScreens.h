// The screens on which skins are made, improved and unpacked. The scripts may bring their own;
// without them the game's open.
#pragma once

#include "heroes/data/BOViewSkin.h"

namespace Inv {
struct Item;
}

namespace QuvUI {

// The skin, or the gift with skins, is the one that the player has chosen for it.
void openSkinScreen(QuvData::cSkinView screen, const std::shared_ptr<Inv::Item>& skin = nullptr);

}  // namespace QuvUI
