/*
 * Reflects over the public instance methods of each family in the realm and turns those that carry
 * an OperationAttribute into operations.
 */
using System.Reflection;

namespace Quillmoor.Server.Operations;

/// <summary>Every operation that is built, by path.</summary>
internal static class OperationTable
{
    /// <summary>
    /// Paths must be unique across the families: ToDictionary throws on the second operation with
    /// the same path.
    /// </summary>
    public static Dictionary<string, Operation> Find(Realm realm) =>
        realm.Families
            .SelectMany(family => family.GetType().GetMethods(BindingFlags.Public | BindingFlags.Instance)
                .Select(method => (Method: method, Mark: method.GetCustomAttribute<OperationAttribute>()))
                .Where(found => found.Mark is not null)
                .Select(found => new Operation(realm, family, found.Method, found.Mark!)))
            .ToDictionary(operation => operation.Path);
}
