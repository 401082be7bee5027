/*
 * Declares the plain value type for a path request, with no base class.
 */
#pragma once

struct FindPathRequest {
  DESCRIBED(FindPathRequest)
};
