/*
 * Walks the IL of the methods and constructors declared in the given assemblies and remembers
 * which instance fields they load or take the address of. The constructor does the whole scan
 * through Look, which needs LengthOfOperand to step from one instruction to the next; Has
 * afterwards just looks up the result.
 */
using System.Reflection;
using System.Reflection.Emit;

namespace Quillmoor.Tests.FoundationTests;

/// <summary>Which fields the code of some assemblies reads.</summary>
internal sealed class FieldReads
{
    private const BindingFlags Everything =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    private const byte StartOfLongCode = 0xFE;

    private static readonly Dictionary<short, OpCode> Codes =
        typeof(OpCodes).GetFields().Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => code.Value);

    private readonly HashSet<(Module Module, int Token)> found = [];

    public FieldReads(IEnumerable<Assembly> assemblies)
    {
        foreach (Type type in assemblies.SelectMany(assembly => assembly.GetTypes()))
        {
            foreach (MethodBase method in type.GetMethods(Everything).Concat<MethodBase>(type.GetConstructors(Everything))) Look(method);
        }
    }

    public bool Has(FieldInfo field) => found.Contains((field.Module, field.MetadataToken));

    private void Look(MethodBase method)
    {
        if (method.GetMethodBody()?.GetILAsByteArray() is not { } body) return;
        for (int at = 0; at < body.Length;)
        {
            // A code that starts with 0xFE has two bytes. The cast matches the signed
            // OpCode.Value: FE 01 becomes -511.
            OpCode code = Codes[body[at] == StartOfLongCode ? (short)(body[at] << 8 | body[at + 1]) : body[at]];
            at += code.Size;
            // Stores and loads of static fields are passed over, so a field that is merely written
            // does not count as read.
            if (code == OpCodes.Ldfld || code == OpCodes.Ldflda)
            {
                Type[]? ofMethod = method.IsGenericMethod ? method.GetGenericArguments() : null;
                FieldInfo field = method.Module.ResolveField(BitConverter.ToInt32(body, at), method.DeclaringType!.GetGenericArguments(), ofMethod)!;
                found.Add((field.Module, field.MetadataToken));
            }

            at += LengthOfOperand(code, body, at);
        }
    }

    /// <summary>
    /// A wrong length would make Look take operand bytes for codes. A switch holds a count and that
    /// many four-byte targets: three targets take 4 + 3 * 4 = 16 bytes.
    /// </summary>
    private static int LengthOfOperand(OpCode code, byte[] body, int at) => code.OperandType switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        OperandType.InlineSwitch => 4 + BitConverter.ToInt32(body, at) * 4,
        _ => 4,
    };
}
