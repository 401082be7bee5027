// A god in the blessing window: gives blessings while open, can be summoned while closed.
#pragma once

#include "ui/events/NewEventDispatcher.h"

class Image;
class Label;
struct Price;

namespace Conf {
struct GodData;
}  // namespace Conf

class GodOfBlessing : public NewEventDispatcher {
 public:
  Ref<Node> Button;
  Ref<Image> GodIcon, ResIcon;
  Ref<Label> GodName, Money;
  Ref<Node> BtnSummon;
  Ref<Node> BoardEffectParent;

  void init(const std::shared_ptr<Conf::GodData>& row);
  void setStatus(bool open);
  void SetGodEffect(int status);  // 2: specially bright, 1: bright, 0: not
  const std::shared_ptr<Conf::GodData>& GodData() const { return godData; }
  Price Sale() const;  // of one blessing
  bool IsOpen() const { return isOpen; }
  void OnClick();
  void OnSummonClick();

 private:
  void setNormalBoardEffect(bool show);
  Ref<Node> createBoardEffect(const std::string& name);

  Ref<Node> BoardEffect, SBoardEffect;
  std::shared_ptr<Conf::GodData> godData;
  bool isOpen = false;
  DESCRIBED(GodOfBlessing)
};
