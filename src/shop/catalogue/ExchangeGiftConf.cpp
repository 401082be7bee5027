/*
 * Shows a gift as a shop card and starts its payment. A gift without buildings goes straight to
 * payment, while one with buildings first has to pass the checks for place and space.
 */
#include "shop/catalogue/ExchangeGiftConf.h"
#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/shop/ExchangeAwardsData.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/map/MapManager.h"
#include "game/scenes/QELCamera.h"
#include "net/session/SnsGameManager.h"
#include "scripting/QelCsProxy.h"
#include "shop/window/ShopItemCard.h"

namespace Conf {

DESCRIBE(ExchangeGiftConf, ShopItemDatabase_ItemBase) {
  FIELDS(award_id, shop_code, category, type, display_order, title_icon, title, icon, description,
         pay, pay_str, gem, enable, award_message, mode, awards);
}

Ref<ShopItemCard> ExchangeGiftConf::CreateCard(ShopItemCard* card) {
  card->Init(Shared(this));
  card->OnInited(shared_from_this());
  card->node().active(true);
  return card;
}

// A building is paid for only when there is room for it.
bool ExchangeGiftConf::OnPurchase() {
  QuvLua::QelCsProxy& bridge = *QuvLua::QelCsProxy::Instance();
  if (!awards || awards->new_build.empty()) {
    bridge.StartSdkPayV2(award_id, title);
    return true;
  }
  // True is returned here too, although no payment was started.
  if (!canBuildHere()) return true;
  // Only the first building of the list is checked and passed on with the payment.
  const QELObjectID building = QELObjectID(awards->new_build[0].build_type);
  const std::shared_ptr<BuildingConf> row = BuildingConfManager::Instance()->GetData(building);
  const MapPos centre = QELCamera::instance()->GetCenter();
  // A negative x means that no free spot was found. Without a configuration row the size is
  // unknown, so the space check is skipped and payment goes ahead.
  if (row &&
      MapManager::instance()->FindEmptyPos(centre, row->buildingWidth, row->buildingHeight).x < 0) {
    showTip("There is no space for the building.");
    return true;
  }
  SnsGameManager::instance()->BindAllSendData();
  bridge.StartSdkPayBuild(award_id, title, building);
  return true;
}

}  // namespace Conf
