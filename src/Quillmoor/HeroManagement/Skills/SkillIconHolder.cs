namespace Quillmoor;

/// <summary>A place in a layout that gets the icon of a skill.</summary>
public abstract class SkillIconHolder<T> : SceneComponent where T : SkillIconHandler
{
    private T? realIconData;

    /// <summary>Made when it is first asked for.</summary>
    public T Icon => realIconData ??= Make();

    /// <summary>An empty place that carries this holder.</summary>
    public SceneObject Place(string name) => Kit.Box(name, SkillIconHandler.Size, SkillIconHandler.Size).With(this);

    protected abstract T Make();

    protected override void Created() => _ = Icon;
}

public sealed class StandardSkillIconDefaultHolder : SkillIconHolder<StandardSkillIconHandler>
{
    protected override StandardSkillIconHandler Make() => StandardSkillIconHandler.CreateIconObjectUnder(Owner);
}

public sealed class StandardPassiveSkillIconDefaultHolder : SkillIconHolder<StandardPassiveSkillIconHandler>
{
    protected override StandardPassiveSkillIconHandler Make() => StandardPassiveSkillIconHandler.CreateIconObjectUnder(Owner);
}
