/*
 * Finds or makes the adapter of a store, posts its orders and calls the application's activity.
 * PostOrder makes the id, sends it with the order, and gives the same id to the callback after the
 * service has agreed, so both sides know the payment by it.
 */
#include "channels/older_stores/OldStoreProxy.h"

#include "boot/start/ServerConfig.h"
#include "engine/device/NativeBridge.h"
#include "engine/object/Scene.h"
#include "engine/store/Codecs.h"
#include "engine/time/Routine.h"
#include "engine/web/Form.h"
#include "engine/web/WebRequest.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "net/requests/AssetsHelper.h"

DESCRIBE(OldStoreProxy, Component) {}

Component* OldStoreProxy::TheStore(const Type& type, const std::string& nodeName) {
  // Existing adapters come first, so that one already placed in a scene is not doubled. The search
  // runs on each call, as nothing is remembered.
  for (const Node* top : Scene::tops()) {
    if (Component* const found = top->firstBelow(type)) return found;
  }
  Node* const node = Node::create(nodeName);
  // Native code finds the adapter by its node, which must therefore outlast a change of scene.
  node->survivesScenes = true;
  return node->add(type);
}

Routine OldStoreProxy::PostOrder(Order order, Delegate<void(const std::string& orderId)> accepted) {
  const PlatformConfig& settings = AssetsHelper::Instance()->SvConfig()->platformCf;
  // Cut to 31 characters for stores that ask for a short id, and otherwise to 36 at most.
  const std::string id = codec::guid().substr(0, order.shortId ? 31 : 36);
  Form form;
  if (order.secureCode) form.add("secure_code", settings.secure_code);
  form.add("transaction_id", id)
      .add("amount", text::number(order.amount))
      .add("paid_amount", text::number(order.paid_amount))
      .add("uid", order.uid)
      .add("game_id", settings.appKey)
      .add("package_id", order.goodsId)
      .add("sku_unit", settings.sku_unit)
      .add("site_id", int(settings.site_id))
      .add("custom_parameters", "uin=" + player().DT_ID);
  // Without a channel the field is left out altogether, not sent empty.
  if (order.channel_id) form.add("channel_id", *order.channel_id);
  const auto web = WebRequest::post(settings.order_url, form);
  web->send();
  co_await web->finished();
  // The reply must be exactly "ok"; even an added line break would count as a refusal.
  if (!web->failed() && web->text() == "ok") accepted(id);
}

void OldStoreProxy::CallActivity(const std::string& function, const ValueList& args) {
  NativeBridge::call(NativeBridge::activity, function, args);
}
