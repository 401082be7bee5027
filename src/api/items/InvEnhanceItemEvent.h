// Crafting: enhancing, compounding, decomposing, refining and sacrificing items of the bag. The
// replies say which items are used up and which are gained.
#pragma once

#include "game/player/ServerResData.h"
#include "net/requests/ZVSnsEvent.h"

namespace Inv {
// Declared only, which is enough for the pointers and signatures below; code that calls
// deserializeCodeInfos or looks into an item needs the full types.
struct CodeInfo;
struct Item;
struct ServerConvertItemData;
}  // namespace Inv

// Stands outside its event, which offers it under the shorter name EnhanceData. Fields missing
// from the FIELDS list in the source file are not filled from the reply.
struct InvEnhanceItemEvent_EnhanceData {
  int code = 0;
  // Separate from code: IsError looks at code alone, so a caller must read this value for itself.
  int result = 0;
  std::vector<std::shared_ptr<Inv::Item>> UsedItems;
  std::vector<std::shared_ptr<Inv::Item>> GainItems;
  ServerResData svRes;
  DESCRIBED(InvEnhanceItemEvent_EnhanceData)
};

class InvEnhanceItemEvent : public ZVSnsEvent {
 public:
  using EnhanceData = InvEnhanceItemEvent_EnhanceData;

  // Call it before sending; the request carries just this one GUID.
  void setEnhanceGuid(const std::string& item_guid);
  bool IsError();
  // A reference to the event's own pointer. Copy the shared_ptr if the record has to outlive the
  // event.
  const std::shared_ptr<EnhanceData>& Data();

 private:
  static constexpr const char* api_name = "item.enhanceItem170901";

  // Empty until Data or IsError is first called, then holds the decoded reply.
  std::shared_ptr<EnhanceData> mData;
  DESCRIBED(InvEnhanceItemEvent)
};

struct InvCompoundItemEvent_IntegrateData {
  int code = 0;
  std::vector<std::shared_ptr<Inv::Item>> UsedItems;
  // A list in spite of its singular name, so code that reads it must not count on exactly one
  // item.
  std::vector<std::shared_ptr<Inv::Item>> CompoundItem;
  ServerResData svRes;
  DESCRIBED(InvCompoundItemEvent_IntegrateData)
};

class InvCompoundItemEvent : public ZVSnsEvent {
 public:
  using IntegrateData = InvCompoundItemEvent_IntegrateData;

  void setEnhanceGuid(const std::string& item_guid);
  bool IsError();
  const std::shared_ptr<IntegrateData>& Data();

 private:
  static constexpr const char* api_name = "item.compoundItemV2";

  std::shared_ptr<IntegrateData> mData;
  DESCRIBED(InvCompoundItemEvent)
};

// A kind of item and how many of it, named by code and not by GUID, so it points at no particular
// item in the bag.
struct InvDecomposedItemsEvent_CodeInfo {
  std::string item_code;
  int num = 0;
  DESCRIBED(InvDecomposedItemsEvent_CodeInfo)
};

struct InvDecomposedItemsEvent_DecomposedData {
  int code = 0;
  // Amounts by item code, beside the lists of full items below.
  std::vector<InvDecomposedItemsEvent_CodeInfo> ItemsCodes;
  std::vector<std::shared_ptr<Inv::Item>> UsedItems;
  std::vector<std::shared_ptr<Inv::Item>> GainItems;
  ServerResData svRes;
  DESCRIBED(InvDecomposedItemsEvent_DecomposedData)
};

class InvDecomposedItemsEvent : public ZVSnsEvent {
 public:
  using CodeInfo = InvDecomposedItemsEvent_CodeInfo;
  using DecomposedData = InvDecomposedItemsEvent_DecomposedData;

  // All items go in one request, as a list of their GUIDs.
  void setDecomposedItems(const std::vector<std::shared_ptr<Inv::Item>>& items);
  bool IsError();
  const std::shared_ptr<DecomposedData>& Data();
  std::vector<CodeInfo> deserializeCodeInfos(const JsonValue& list);

 private:
  static constexpr const char* api_name = "item.decomposeItems140909";

  std::shared_ptr<DecomposedData> mDcData;
  DESCRIBED(InvDecomposedItemsEvent)
};

// Ends the wait between two decompositions for gems.
class InvClearDecomposedCDEvent : public ZVSnsEvent {
 public:
  // Passes the number on as given; no check against the player's gems is made here.
  void setUseGem(int gem);
  const std::shared_ptr<JsonMap>& Data() { return RecvData(); }
  // Needs the reply, since it takes the player's gems from there.
  void reinitGem();

 private:
  static constexpr const char* api_name = "item.clearDecomposeCD";
  DESCRIBED(InvClearDecomposedCDEvent)
};

class InvRefineItemsEvent : public ZVSnsEvent {
 public:
  void SetRefineItems(const std::vector<std::shared_ptr<Inv::Item>>& items);
  bool IsError();
  const std::shared_ptr<Inv::ServerConvertItemData>& Data();

 private:
  // The server knows refining under this name, so searching its side for "refine" may find
  // nothing.
  static constexpr const char* api_name = "item.compoundArtifact";

  // The same record type as for sacrificing, but each event decodes and keeps its own.
  std::shared_ptr<Inv::ServerConvertItemData> mData;
  DESCRIBED(InvRefineItemsEvent)
};

class InvSacrificeItemsEvent : public ZVSnsEvent {
 public:
  // The target is the one item named apart from the list; the function does not check whether it
  // also occurs among the items.
  void SetSacrificeItems(const std::shared_ptr<Inv::Item>& target,
                         const std::vector<std::shared_ptr<Inv::Item>>& items);
  bool IsError();
  const std::shared_ptr<Inv::ServerConvertItemData>& Data();
  std::vector<Inv::CodeInfo> deserializeCodeInfos(const JsonValue& list);

 private:
  static constexpr const char* api_name = "item.enhanceArtifact";

  std::shared_ptr<Inv::ServerConvertItemData> mData;
  DESCRIBED(InvSacrificeItemsEvent)
};
