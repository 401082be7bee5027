/*
 * Groups the BuildSceneManager functions about resources: checking and changing amounts, vault
 * capacity and exchanging gems. Amounts are plain int values paired with a Resource that says
 * which kind is meant.
 */
#include "base/BuildSceneManager.h"

void BuildSceneManager::FindOpponent() { NOT_BUILT(); }

void BuildSceneManager::EventGemExchangeRes(Resource /*resource*/, int /*gemNum*/,
                                            int /*resourceNum*/) {
  NOT_BUILT();
}

bool BuildSceneManager::HasEnoughResource(Resource /*resource*/, int /*change*/) { NOT_BUILT(); }

// Besides the check arguments it takes a delegate with one Value parameter, and args is a Value of
// the kind that delegate accepts.
bool BuildSceneManager::HasEnoughResourceEx(Resource /*resource*/, int /*change*/,
                                            const Delegate<void(const Value&)>& /*dlg*/,
                                            const Value& /*args*/) {
  NOT_BUILT();
}

int BuildSceneManager::ChangeResource(Resource /*resource*/, int /*change*/) { NOT_BUILT(); }

int BuildSceneManager::GetResourceNumMax(Resource /*resource*/) { NOT_BUILT(); }

// Named in the FUNCTIONS list of BuildSceneManager.cpp, as is GetVaultCapacity, so both names must
// stay in step with it.
void BuildSceneManager::ChangeVaultCapacity(Resource /*resource*/, int /*change*/) { NOT_BUILT(); }

int BuildSceneManager::GetVaultCapacity() { NOT_BUILT(); }

void BuildSceneManager::AttachExchangeEvent() { NOT_BUILT(); }

void BuildSceneManager::OnServerGemExchangeResReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}
