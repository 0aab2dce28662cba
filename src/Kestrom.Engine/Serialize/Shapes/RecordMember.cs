using System.Reflection;
using System.Text.Json;

namespace Kestrom.Engine.Serialize.Shapes;

/// <summary>One property or field of a class, read and written without compiling anything.</summary>
internal abstract class RecordMember
{
    public static RecordMember Of(MemberInfo member) => member switch
    {
        PropertyInfo property => (RecordMember)Activator.CreateInstance(
            typeof(PropertyMember<,>).MakeGenericType(property.DeclaringType!, property.PropertyType), property)!,
        _ => new FieldMember((FieldInfo)member),
    };

    /// <summary>Skips what can't be set.</summary>
    public abstract void Read(ref Utf8JsonReader reader, object target);

    public abstract void Write(JsonText text, object target);

    private sealed class FieldMember(FieldInfo field) : RecordMember
    {
        private readonly JsonShape shape = JsonShape.Of(field.FieldType);

        public override void Read(ref Utf8JsonReader reader, object target)
        {
            if (field.IsInitOnly) reader.Skip();
            else field.SetValue(target, shape.ReadBoxed(ref reader));
        }

        public override void Write(JsonText text, object target) => shape.WriteBoxed(text, field.GetValue(target)!);
    }

    private sealed class PropertyMember<TRecord, TValue>(PropertyInfo property) : RecordMember
    {
        private readonly JsonShape<TValue> shape = JsonShape<TValue>.Default;
        private readonly Func<TRecord, TValue> get = property.GetMethod!.CreateDelegate<Func<TRecord, TValue>>();
        private readonly Action<TRecord, TValue>? set = property.SetMethod?.CreateDelegate<Action<TRecord, TValue>>();

        public override void Read(ref Utf8JsonReader reader, object target)
        {
            if (set is null) reader.Skip();
            else set((TRecord)target, shape.Read(ref reader)!);
        }

        public override void Write(JsonText text, object target) => shape.Write(text, get((TRecord)target));
    }
}
