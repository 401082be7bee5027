// What the adapters of the game's first stores have in common. They are no IPlatform: the game
// picks them by site id. Their own code is the application's activity, see NativeBridge.
#pragma once

#include "engine/object/Component.h"

class OldStoreProxy : public Component {
 protected:
  struct Order {
    std::string goodsId;    // package
    std::string goodsInfo;  // name
    double amount = 0, paid_amount = 0;
    std::string uid;                           // the player's GUID
    bool secureCode = false, shortId = false;  // sent with the code; with an id of 31 characters
  };

  // Posts the order. Once it is accepted, the callback gets its id; otherwise nothing happens.
  Routine PostOrder(Order order, Delegate<void(const std::string& orderId)> accepted);
  // A function of the activity.
  static Value CallActivity(const std::string& function, const ValueList& args = {});
  DESCRIBED(OldStoreProxy)
};
