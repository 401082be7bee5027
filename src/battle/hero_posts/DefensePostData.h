// The saved record of a hero defence post: which hero stands there.
#pragma once

#include "game/buildings/BuildingData.h"

struct HeroData;
namespace Gof {
class QelObserverProxy;
}

struct DefensePostData : BuildingData {
  int hero_id = -1;  // a QELObjectID; any that is no hero means nobody

  void SetHeroId(int id);  // takes the hero out of its place in the shrine
  void Notify();
  std::shared_ptr<HeroData> FindHeroData(int id) const;
  const std::shared_ptr<Gof::QelObserverProxy>& Observer();

 private:
  std::shared_ptr<Gof::QelObserverProxy> mObserver;
  DESCRIBED(DefensePostData)
};
