// The pop-up in which the player chooses a way to pay, with one button for each.
#pragma once

#include "channels/payment/PayData.h"
#include "ui/events/NewEventDispatcher.h"

class Grid;
class Label;

struct PaySelectEvent : NewBaseEvent {
  static constexpr const char* CLICK = "CLICK";
  using NewBaseEvent::NewBaseEvent;
  DESCRIBED(PaySelectEvent)
};

class PaySelect : public NewEventDispatcher {
 public:
  Ref<::Label> Label;

  void init(const std::shared_ptr<QuvSP::PayData>& solution);
  void Clear();
  const std::shared_ptr<QuvSP::PayData>& PayData() const { return payData; }
  void OnClickHandler();

 private:
  std::shared_ptr<QuvSP::PayData> payData;
  DESCRIBED(PaySelect)
};

class ChoosePayUI : public Component {
 public:
  // Gets none when there was nothing to choose from.
  using ResultHandler = Delegate<void(const std::shared_ptr<QuvSP::PayData>& solution)>;

  Ref<PaySelect> SelectPrefab;
  Ref<Grid> PrefabRoot;
  Ref<Node> BtnClose, Title, BG, Mask;

  // One solution is taken at once. Without a list, and when the player closes the pop-up, the
  // handler is never called.
  static void Open(const ResultHandler& handler, const QuvSP::PaySolutionList& solutions);

  void OnClickCloseHandler();
  void onWake() override;

 private:
  static void CreateUI();
  void InitComplex(const ResultHandler& handler, const QuvSP::PaySolutionList& solutions);
  void Clear();
  void setVisible(bool shown);

  ResultHandler mResultHandler;
  std::vector<Ref<PaySelect>> btnLists;
  DESCRIBED(ChoosePayUI)
};
