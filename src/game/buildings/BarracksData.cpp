/*
 * Registers the queue fields of the training records and ties each to its name in the server's
 * data.
 */
#include "game/buildings/BarracksData.h"

#include "core/json/ServerNameAttribute.h"

DESCRIBE(BarracksData, BuildingData) {
  FIELDS(trainStartTime, trainList, buffered);
  MARK(trainStartTime, ServerNameAttribute{"train_start_time"});
  MARK(trainList, ServerNameAttribute{"train_list"});
  MARK(buffered, ServerNameAttribute{"is_buffered"});
}

// This type does not derive from BarracksData, so the three queue fields are listed and marked
// again.
DESCRIBE(AlchemyData, BuildingData) {
  FIELDS(trainStartTime, trainList, buffered, alchemyList);
  MARK(trainStartTime, ServerNameAttribute{"train_start_time"});
  MARK(trainList, ServerNameAttribute{"train_list"});
  MARK(buffered, ServerNameAttribute{"is_buffered"});
  MARK(alchemyList, ServerNameAttribute{"alchemy_list"});
}
