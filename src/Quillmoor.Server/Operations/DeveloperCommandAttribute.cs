namespace Quillmoor.Server.Operations;

/// <summary>Marks the method of any <see cref="Family"/> that carries out a developer command, given the player and a value.</summary>
[AttributeUsage(AttributeTargets.Method)]
internal sealed class DeveloperCommandAttribute(HotkeyForTestInfo.CommandType command) : Attribute
{
    public HotkeyForTestInfo.CommandType Command => command;
}
