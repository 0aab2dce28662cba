namespace Quillmoor;

/// <summary>One place in a row of buffs. Its picture drains while the buff runs out.</summary>
public sealed class BuffIcon : SceneComponent
{
    public UITexture Icon;
    public Sprite? BackGround;

    /// <summary>The row whose picture it has or awaits.</summary>
    public BuffSpec? Buff { get; private set; }

    public bool IsOn => Icon.Owner.Active;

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
        else GameInstance.Instance.SkillIconTextureResourceManager.SetTexture(Icon, textureName);
    }

    public void BuffOff() => Icon.Owner.Active = false;

    /// <summary>True when the buff ends within this time.</summary>
    public bool UpdateTime(float deltaTime, BuffInstance buff)
    {
        float remainTime = buff.RemainTime() - deltaTime;
        Icon.FillAmount = MathF.Max(0, remainTime / buff.buffSpec.Duration);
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
        Icon.Texture = null;
        Owner.Active = isActive;
        Icon.Owner.Active = isActive;
        BackGround?.Owner.Active = false;
    }
}
