// The base of every manager of a game-data table. A table is one file under a key: the server lists
// it, the device caches it, the manager turns it into rows. This class carries the way there: take
// the cached bytes, ask the key index (ConfKeysManager) whether they are current, download fresh
// ones, parse them at once or at the first lookup, and report one completion.
//
// Managers derive from BaseConf, which adds the one instance and the merging of rows.
#pragma once

#include "config/core/Levels.h"
#include "config/core/RowIndex.h"
#include "core/files/FileDownloadManager.h"
#include "core/json/JsonDataReflector.h"

class Component;

namespace Conf {

struct Cell;
struct TableFile;
struct TableRow;
using TableRows = std::vector<TableRow>;

class AConf : public ZVTools::IFileDownload {
 public:
  // Whether cached bytes with this digest must be downloaded again, and where from.
  using DlgCheck = Delegate<bool(const std::string& key, const std::string& md5)>;
  using DlgUrl = Delegate<std::string(const std::string& key)>;

  static constexpr const char* LocalUrl = "conf_keys";  // the key of the key index
  static constexpr const char* SUFFIX_CFG = ".quv";     // of cache files

  // Each call ends in exactly one onDone, also when no rows came: LoadError then tells why.
  // Routines of the manager run on the runner.
  virtual void LoadAssets(Component* runner, const Action& onDone);
  virtual void Init();  // forgets the rows and digests of the last load
  virtual void ParseServerConf(const std::string& bts);
  virtual void OnLoadAssetsComplete();
  void OnFileDownloadFinished(const std::string& url, const std::optional<std::string>& text,
                              const std::optional<std::string>& bts, const Value& args) override;
  virtual void ReadyInit(const std::string& key);  // before bytes of the key are taken
  virtual void LoadReserveAssets();                // the extra key of the manager list
  // The key of a row for the merge below: the column's value as it stands.
  virtual Value CheckObjectIdKey(const TableRow& row, const std::string& key);

  // Why the last load left a table without current rows; empty when all is well.
  std::string LoadError() const;
  // Whether the next load may bring it: the link failed, not the table.
  bool HasFailed() const;
  // A lazy manager parses at its first lookup, which must begin with CheckLazyLoad.
  void SetLoadMode(bool lazy) { lazyLoad = lazy; }
  void SetOnlineKey(const std::string& key) { mOnlineKey = key; }
  // The cache folder of the present site and server, below the folder for the game's data.
  static void SetChannelFolder(const std::string& dir);

 protected:
  void LoadAssetsWithKey(Component* runner, const DlgCheck& check, const DlgUrl& urlOf,
                         const std::string& key);
  // As nearly every table does: with the answers of ConfKeysManager.
  void LoadAssetsWithKey(Component* runner, const std::string& key);
  void Download(const std::string& url, const std::string& key);
  void CheckLazyLoad();
  // Begins a load of a table that also holds what belongs to the player, so that another one does
  // not take it over.
  void InitForAnotherPlayer();

  // What a table file holds: the rows of one table, or a map with those of several. Another content
  // throws; a table that is missing in the map gives a log line and no rows. The rows of one table
  // stay until the next file is read.
  const TableRows& DecodeRows(const std::string& bts);
  TableFile DecodeTables(const std::string& bts);
  static const TableRows& RowsOf(const TableFile& tables, const std::string& table);
  static const TableRows* FindRows(const TableFile& tables, const std::string& table);  // or none
  static void Complain(const TableRow& row, std::string_view what);

  template <class List>
  static List ReadList(const TableRows& rows) {
    List list;
    ReadRows(*valueTypeOf<List>(), &list, rows);
    return list;
  }
  template <class Row>
  static Rows<Row> ReadRows(const TableRows& rows) {
    return ReadList<Rows<Row>>(rows);
  }
  static void ReadRows(const ValueType& listType, void* list, const TableRows& rows);
  // The same for a table that a file may leave out: its rows then stay as they were.
  template <class Row>
  static void ReadRowsIfThere(const TableFile& tables, const std::string& table, Rows<Row>& rows) {
    if (const TableRows* const found = FindRows(tables, table)) rows = ReadRows<Row>(*found);
  }
  // A record of lists that are named after their tables; all but one, if the manager reads that.
  template <class T>
  static std::shared_ptr<T> ReadLists(const TableFile& tables, std::string_view but = "") {
    const auto lists = std::make_shared<T>();
    for (const Field& field : typeOf<T>().fields) {
      const TableRows* const rows = field.name == but ? nullptr : FindRows(tables, field.name);
      if (rows) ReadRows(*field.type, field.in(lists.get()), *rows);
    }
    return lists;
  }
  // The same, merged into one record for each combination of the key columns.
  template <class Up, class Row>
  void MergeRowsIfThere(const TableFile& tables, const std::string& table, Rows<Row>& rows,
                        const std::vector<std::string>& keys) {
    const TableRows* const found = FindRows(tables, table);
    if (!found) return;
    MergeRows(*valueTypeOf<Rows<Row>>(), &rows, typeOf<Row>(), typeOf<Up>(), *found, keys,
              [this](const TableRow& row, const Field& field) {
                return CheckEnumKeyVal(row, *field.type, field.name);
              });
  }
  // A column that names a member of an enumeration. Anything else gives a log line and false.
  template <class E>
  static bool ReadKey(const TableRow& row, const std::string& column, E& key) {
    int number = 0;
    if (!ReadKey(enumOf<E>(), row, column, number)) return false;
    key = static_cast<E>(number);
    return true;
  }
  static bool ReadKey(const EnumType& members, const TableRow& row, const std::string& column,
                      int& number);

  // Rows of several kinds, which a column tells apart; without it a row is of the first kind.
  template <class E>
  static Dictionary<E, TableRows> SplitRows(const TableRows& rows, const std::string& column) {
    Dictionary<E, TableRows> kinds;
    EachKind(enumOf<E>(), rows, column, [&kinds](int kind, const TableRow& row) {
      kinds[static_cast<E>(kind)].push_back(row);
    });
    return kinds;
  }
  static void EachKind(const EnumType& kinds, const TableRows& rows, const std::string& column,
                       const std::function<void(int kind, const TableRow& row)>& take);

  // A record of the class with each field set from the text of its name, where there is one.
  static std::shared_ptr<void> MakeView(
      const Type& type, const std::function<std::string(const std::string& key)>& textOf);

  // Bytes of a key in memory, or else in its cache file.
  std::optional<std::string> GetBytesFromCached(const std::string& key);
  void SaveBytesToCached(const std::string& key, const std::string& bts);
  void ClearLocalCachedBts(const std::string& key);
  Dictionary<std::string, std::string>& LocalDict() { return mLocalBtsDict; }
  // Digests of the bytes that were last accepted, by key.
  std::string GetCodeMd5(const std::string& key) const { return mCodeMd5.get(key); }
  void SaveCodeMd5(const std::string& key, const std::string& md5) { mCodeMd5[key] = md5; }
  static std::string FormatFile(const std::string& fileName);
  static std::optional<std::string> LoadLocalAssets(const std::string& fileName);
  static void SaveToLocalAssets(const std::string& fileName, const std::string& bts);

  // Many tables hold one row for each level of an object. The merge makes one record of them, which
  // takes the columns of every row (the last wins) and keeps one record more for each row in its
  // first list of upgradeType.
  void CopyCombatDataToObject(const TableRow& row, const VqJson::AnyRecord& record,
                              const Type& upgradeType);
  // Columns into the fields of the same name; what does not convert leaves its field as it is.
  void CopySameProperties(const TableRow& row, const VqJson::AnyRecord& record);
  static const Field* GetUpgradeField(const VqJson::AnyRecord& record, const Type& upgradeType);
  // The levels of a record that is known by its base class; each class has a list of its own kind.
  template <class Levels>
  static Levels LevelsOf(const VqJson::AnyRecord& record) {
    return record.instance.type->field("upgradeData")->get(record.instance.pointer).as<Levels>();
  }
  static Value ConvertType(const ValueType& type, const Cell& cell);
  // A row may name a more special class for its record (column "cls_type"), and the record one for
  // its levels: see ISerialConf.
  static const Type& SerialConfType(const Type& declared, const TableRow& row);
  static const Type& SerialUpConfType(const Type& declaredUp, const VqJson::AnyRecord& record);

  // Keys as texts, numbers or members of enumerations, as the record's field asks for them.
  Value CheckStringIntKey(const TableRow& row, const ValueType& type, const std::string& key);
  Value CheckEnumKeyVal(const TableRow& row, const ValueType& type, const std::string& key);

  // The merge over a whole table, for lists of any record class; keyOf reads a key column.
  using KeyOf = std::function<Value(const TableRow& row, const Field& field)>;
  void MergeRows(const ValueType& listType, void* list, const Type& recordType,
                 const Type& upgradeType, const TableRows& rows,
                 const std::vector<std::string>& keys, const KeyOf& keyOf);
  static bool HasKeys(const VqJson::AnyRecord& record, const std::vector<std::string>& keys,
                      const std::vector<Value>& values);

  // The first row of one of the manager's lists whose column has this value, in constant time.
  template <auto Column, class T, class V>
  std::shared_ptr<T> Find(const Rows<T>& rows, const V& value) {
    return mIndex.find<Column>(rows, value);
  }
  template <auto Column, class T, class V>
  std::shared_ptr<T> Find(const Rows<T>&& passing, const V& value) = delete;
  void RowsChanged() { mIndex.clear(); }  // after a list was filled other than from a table's file

  Action mDlg;           // the completion of the present load
  bool mLoaded = false;  // completed, and not reset since

 private:
  struct Failure {
    std::string reason;
    bool passes = false;
  };

  bool Accept(const std::string& key, const std::string& bts, const std::string& md5);
  bool Parse(const std::string& key, const std::string& bts);
  void Complete(const std::string& key);
  void Fail(const std::string& key, const Failure& failure);  // the former rows stay

  RowIndex mIndex;
  Dictionary<std::string, std::string> mLocalBtsDict;  // read but not parsed yet
  std::string mLocalFolder;                            // the cache folder that they belong to
  std::string mPlayer;                                 // of the last load, where it matters
  bool lazyLoad = false;
  bool mLazyInit = false;  // the deferred parse has run
  Dictionary<std::string, std::string> mCodeMd5;
  std::string mOnlineKey;
  int mFailedDownloads = 0;                  // of the file under way
  std::string mUnreadableKey;                // is downloaded once more
  Dictionary<std::string, Failure> mErrors;  // by key
  DESCRIBED(AConf)
};

// For managers that load several keys one after the other.
struct IParseServerEx {
  virtual ~IParseServerEx() = default;
  virtual void ParseServerConfWithKey(const std::string& key, const std::string& bts) = 0;
  virtual void OnLoadAssetsCompleteWitKey(const std::string& key) = 0;
  DESCRIBED(IParseServerEx)
};

}  // namespace Conf
