/*
 * Walks a request value recursively, through collections, public fields and properties, and throws
 * a GameServerException at the first value that breaks a limit. Check picks the rule by runtime
 * type and calls itself for whatever lies inside.
 */
using System.Collections;
using System.Reflection;

namespace Quillmoor.Server.Operations;

/// <summary>What no operation takes, wherever in a request it stands.</summary>
internal static class RequestLimits
{
    public static void Check(object? value, int longestText)
    {
        switch (value)
        {
            case null or UTCDateTime: return;
            case string text:
                Demand(text.Length <= longestText, "a text is too long");
                Demand(!HasLoneSurrogate(text), "a text is no Unicode");
                return;
            // IsDefined knows only declared values, so a combination of flags without a name of
            // its own is refused too.
            case Enum choice: Demand(Enum.IsDefined(choice.GetType(), choice), $"{choice.GetType().Name} has no such value"); return;
            case float number: Demand(float.IsFinite(number), "a number is not finite"); return;
            // A dictionary comes here as well; its entries are generic pairs, whose Key and Value
            // are reached by the property loop below.
            case ICollection list:
                Demand(list.Count <= SharedConstants.LongestListInRequest, "a list is too long");
                foreach (object? entry in list) Check(entry, longestText);
                return;
        }

        Type type = value.GetType();
        if (type.IsPrimitive || type == typeof(DateTime)) return;
        const BindingFlags members = BindingFlags.Public | BindingFlags.Instance;
        foreach (FieldInfo field in type.GetFields(members)) Check(field.GetValue(value), longestText);
        foreach (PropertyInfo property in type.GetProperties(members))
        {
            // A pair is an entry of a map; any other property without a setter was not sent.
            if (property.CanWrite || type.IsGenericType) Check(property.GetValue(value), longestText);
        }
    }

    private static bool HasLoneSurrogate(string text)
    {
        for (int i = 0; i < text.Length; i++)
        {
            // A high surrogate followed by a low one is skipped as a whole; a high one at the end,
            // or a low one first, counts as lone.
            if (char.IsSurrogatePair(text, i)) i++;
            else if (char.IsSurrogate(text[i])) return true;
        }
        return false;
    }

    private static void Demand(bool holds, string fault)
    {
        if (!holds) throw new GameServerException(ServerFailureType.Packet_WrongPacket, fault);
    }
}
