#include "boot/GameDataLoader.h"

#include "engine/time/Routine.h"

DESCRIBE(GameDataLoader, DataAsset) {
  FIELDS(m_LocalGameData, m_LocalGameDataEx);
  STATICS(sGateway);
}

GameDataLoader* GameDataLoader::Instance() { NOT_BUILT(); }

void GameDataLoader::RegisterCallback(const InitCallback& /*callback*/) { NOT_BUILT(); }

void GameDataLoader::RequestGameData(const InitCallback& /*nextStep*/) { NOT_BUILT(); }

void GameDataLoader::RequestGameData(Component* /*routineHolder*/,
                                     const InitCallback& /*nextStep*/) {
  NOT_BUILT();
}

void GameDataLoader::FailLoad(const std::string& /*reason*/) { NOT_BUILT(); }

Asset* GameDataLoader::Load(const std::string& /*name*/, const Type& /*type*/) { NOT_BUILT(); }

Asset* GameDataLoader::Load(const std::string& /*name*/) { NOT_BUILT(); }

const Dictionary<std::string, Ref<Asset>>& GameDataLoader::DictLocalGameData() { NOT_BUILT(); }

void GameDataLoader::RunCallbacks() { NOT_BUILT(); }

Routine GameDataLoader::Download(Ref<Component> /*routineHolder*/, std::string /*version*/) {
  NOT_BUILT();
}

Routine GameDataLoader::Open(Ref<Bundle> /*fetched*/) { NOT_BUILT(); }

DESCRIBE(GameDataLoader::RequestGameDataVersionEvent, CommonSnsEvent) {}

void GameDataLoader::RequestGameDataVersionEvent::response(int /*code*/) { NOT_BUILT(); }
