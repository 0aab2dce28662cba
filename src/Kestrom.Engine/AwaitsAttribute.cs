namespace Kestrom.Engine;

/// <summary>Marks what does the least its callers need until the named subject is built.</summary>
[AttributeUsage(AttributeTargets.All, AllowMultiple = true)]
public sealed class AwaitsAttribute(string subject) : Attribute
{
    public string Subject { get; } = subject;
}
