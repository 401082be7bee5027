/*
 * Defines a scoped, int-backed error code type that needs explicit casts to and from int.
 */
#pragma once

enum class ServerErrorCode : int {};
