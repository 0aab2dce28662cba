namespace Quillmoor;

/// <summary>One place in a row of buffs. Its picture drains while the buff runs out.</summary>
public sealed class BuffIcon : SceneComponent
{
    /// <summary>So small, a picture is mostly its ink lines.</summary>
    private const float Brightening = .22f;

    public UITexture Icon;

    /// <summary>The same picture, dim and whole, so that a buff can be told until its end.</summary>
    public TextureWidget Drained;

    /// <summary>The row whose picture it has or awaits.</summary>
    public BuffSpec? Buff { get; private set; }

    public bool IsOn => Icon.Owner.Active;

    public static SceneObject Build(int size, out BuffIcon slot)
    {
        slot = new()
        {
            Icon = new() { Width = size, Height = size, Fill = Fill.FromBottom, Glow = Brightening, Depth = 1 },
            Drained = new() { Width = size, Height = size, Color = Hue.Off },
        };
        SceneObject drained = new("Drained") { slot.Drained };
        return Kit.Box("Buff", size, size, new SceneObject("Icon") { slot.Icon, drained }).With(slot);
    }

    public void Init() => SetActive(true);

    public void Clear() => SetActive(false);

    public void BuffOn(BuffSpec buffSpec)
    {
        Icon.Owner.Active = true;
        if (buffSpec != Buff) SetIconTexutre(buffSpec.IconName);
        Buff = buffSpec;
    }

    public void SetIconTexutre(string textureName)
    {
        if (textureName is "None" or "none") LoggerQM.Warning("Buff IconName is None!");
        else Game.SkillIconTextureResourceManager.SetTexture(Icon, textureName);
    }

    public void BuffOff() => Icon.Owner.Active = false;

    /// <summary>True when the buff ends within this time.</summary>
    public bool UpdateTime(float deltaTime, BuffInstance buff)
    {
        float remainTime = buff.RemainTime() - deltaTime;
        Icon.FillAmount = MathF.Max(0, remainTime / buff.buffSpec.Duration);
        Drained.Texture = Icon.Texture;
        return remainTime <= 0;
    }

    /// <summary>Shows what another place shows.</summary>
    public void TakeOver(BuffIcon other)
    {
        if (other is { IsOn: true, Buff: { } buff }) BuffOn(buff);
        else BuffOff();
        Icon.FillAmount = other.Icon.FillAmount;
    }

    private void SetActive(bool isActive)
    {
        Buff = null;
        Drained.Texture = Icon.Texture = null;
        Owner.Active = isActive;
        Icon.Owner.Active = isActive;
    }
}
