/*
 * Declares ServerResData, a struct without a base that holds its DESCRIBED entry.
 */
#pragma once

struct ServerResData {
  DESCRIBED(ServerResData)
};
