// Uses an item of the bag, on a hero, on a building or by itself, and opens gifts.
#pragma once

#include "game/objects/QELObjectID.h"
#include "net/requests/ZVSnsEvent.h"

namespace Inv {
struct Item;
}

enum class InvUseItemEvent_ToWhat : int {
  None = 0,
  Hero = 1,
  Building = 2,
  Gift = 3,
  Lottery = 5,
  Energy = 6,
  ResExchange = 7
};

class InvUseItemEvent : public ZVSnsEvent {
 public:
  using ToWhat = InvUseItemEvent_ToWhat;

  // What became of the hero.
  struct HeroEffect {
    QELObjectID hero_id = HID_Mercenary;
    int level = 0;
    int need_exp = 0;
    int left_exp = 0;
    DESCRIBED(HeroEffect)
  };

  struct ResultData {
    int code = 0;
    std::shared_ptr<Inv::Item> item;  // as the server has it now
    std::shared_ptr<HeroEffect> hero;
    DESCRIBED(ResultData)
  };

  ToWhat UseType = ToWhat::None;

  void setTargetAndGuid(ToWhat type, int targetId, const std::string& item_guid);
  void setGuid(ToWhat type, const std::string& item_guid);
  const std::shared_ptr<ResultData>& Data() const { return mResult; }

  void decode() override;

 private:
  static constexpr const char* api_name = "item.useItem";

  // What it is without an answer.
  std::shared_ptr<ResultData> mResult =
      std::make_shared<ResultData>(ResultData{-1, nullptr, nullptr});
  DESCRIBED(InvUseItemEvent)
};

class InvUseGiftEvent : public ZVSnsEvent {
 public:
  enum class ToWhat : int { None = 0, Hero = 1, Building = 2, Gift = 3 };

  void setGuid(const std::string& item_guid);
  const std::shared_ptr<JsonMap>& Data() { return RecvData(); }
  int Code();
  const std::vector<std::shared_ptr<Inv::Item>>& GainItems();
  void ReinitGifts();  // puts them into the bag

 private:
  static constexpr const char* api_name = "item.useItem";

  std::optional<std::vector<std::shared_ptr<Inv::Item>>> mGainItems;
  DESCRIBED(InvUseGiftEvent)
};
