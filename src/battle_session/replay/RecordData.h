#pragma once

struct RecordData {
  DESCRIBED(RecordData)
};
