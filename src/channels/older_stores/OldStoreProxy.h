// What the adapters of the game's first stores have in common. They are no IPlatform: the game
// picks them by site id. Each lives on a node of its own, by whose name the store's native code
// knows it. For most of them that code is the application's activity, see NativeBridge.
#pragma once

#include "engine/object/Component.h"

class OldStoreProxy : public Component {
 protected:
  struct Order {
    std::string goodsId;  // package
    double amount = 0, paid_amount = 0;
    std::string uid;  // the player's GUID
    std::optional<std::string> channel_id = std::nullopt;
    bool secureCode = false;  // sent with the code
    bool shortId = false;     // its id has 31 characters
  };

  // The one adapter of its class; made when it is missing.
  template <class T>
  static T* TheStore(const std::string& nodeName) {
    return static_cast<T*>(TheStore(typeOf<T>(), nodeName));
  }

  // Posts the order. Once it is accepted, the callback gets its id; otherwise nothing happens.
  Routine PostOrder(Order order, Delegate<void(const std::string& orderId)> accepted);
  // A function of the activity.
  static void CallActivity(const std::string& function, const ValueList& args = {});

 private:
  static Component* TheStore(const Type& type, const std::string& nodeName);
  DESCRIBED(OldStoreProxy)
};
