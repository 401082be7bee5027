/*
 * Puts a TroopRequest on a card. Init lends it the card's widgets and the castle of the own city;
 * after that clicks go to Ask and frames to CountDown, and the request itself holds the state.
 */
#include "base_ui/army/RequestArmyCard.h"

#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "game/OwnCity.h"
#include "ui/texts_and_pictures/UILabelEx.h"

namespace QuvUI {

DESCRIBE(RequestArmyCard, Component) {
  PARTS(bg, lblInfo, lblNext, lblTime);
  HANDLERS(OnClick);
}

void RequestArmyCard::Init() {
  // The widgets go in first, because mRequest.Init ends in Show, which uses them.
  mRequest.bg = bg;
  mRequest.lblInfo = lblInfo;
  mRequest.lblNext = lblNext;
  mRequest.lblTime = lblTime;
  const Ref<BuildSceneManager> scene = ownCity();
  mRequest.Init(scene->empireCastle().get(), {this, &RequestArmyCard::CastleFullEventHandler});
}

void RequestArmyCard::OnClick() { mRequest.Ask(); }

void RequestArmyCard::onFrame() { mRequest.CountDown(); }

void RequestArmyCard::CastleFullEventHandler() { CastleFull(); }

void RequestArmyCard::RequestIntervalOver() { CanRequest(); }

// This and the next two only repaint; the castle's request time stays as it is.
void RequestArmyCard::NextRequest() { mRequest.Show(State::InInterval); }

void RequestArmyCard::CastleFull() { mRequest.Show(State::Full); }

void RequestArmyCard::CanRequest() { mRequest.Show(State::Request); }

}  // namespace QuvUI
