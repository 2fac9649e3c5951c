#pragma once  // A value whose shape only its owner knows: what a message carries, what a puzzle saves.
#include <map>
#include <string>
#include <variant>
#include <vector>

class Value {
 public:
  using List = std::vector<Value>;
  using Map = std::map<std::string, Value, std::less<>>;  // nodes stay where they are

  Value() = default;
  Value(bool b) : data(b) {}
  Value(int n) : data(double(n)) {}
  Value(double n) : data(n) {}
  Value(const char* text) : data(std::string(text)) {}
  Value(std::string text) : data(std::move(text)) {}
  Value(List list) : data(std::move(list)) {}
  Value(Map map) : data(std::move(map)) {}

  bool absent() const { return std::holds_alternative<std::monostate>(data); }
  template <class T>
  const T* as() const {
    return std::get_if<T>(&data);
  }  // bool, double, std::string, List, Map
  template <class T>
  T* as() {
    return std::get_if<T>(&data);
  }

  // What it holds, or the given value when it holds something else. 1 and 0 count as true and false, and the reverse.
  double number(double otherwise = 0) const;
  int integer(int otherwise = 0) const;
  bool truth(bool otherwise = false) const;
  std::string text(const std::string& otherwise = "") const;
  // As it is read out: a text as it stands, a number in its plain form; "" for a list, a map and nothing.
  std::string written() const;

  // An entry of a map; absent where there is none.
  const Value& operator[](std::string_view key) const;
  // The same to write to: anything else than a map becomes an empty one first.
  Value& operator[](std::string_view key);
  // The entries of a list; none where it is no list.
  const List& list() const;
  List& list();

  bool operator==(const Value&) const = default;

 private:
  std::variant<std::monostate, bool, double, std::string, List, Map> data;
};
