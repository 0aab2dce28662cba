namespace Quillmoor;

/// <summary>The buffs of one fighter as a row of icons. Debuffs are told by the body itself.</summary>
public sealed class BuffIconGroupControl : SceneComponent
{
    private const int Gap = 3;

    public BuffIcon[] BuffIcons = [];

    /// <summary>A row with a place for every buff that a body can carry, filled from the left.</summary>
    public static SceneObject Build(string name, int iconSize, out BuffIconGroupControl group)
    {
        group = new() { BuffIcons = new BuffIcon[BuffSpec.buffMax] };
        SceneObject[] slots = new SceneObject[BuffSpec.buffMax];
        for (int i = 0; i < slots.Length; i++) slots[i] = BuffIcon.Build(iconSize, out group.BuffIcons[i]);
        return Kit.Horizontal(name, Gap, slots).With(group);
    }

    /// <param name="hero">Null empties the row.</param>
    public void Init(HeroData? hero)
    {
        foreach (BuffIcon slot in BuffIcons)
        {
            if (hero is null) slot.Clear();
            else slot.Init();
        }
    }

    /// <summary>All that the owner has to do each frame.</summary>
    public void UpdateBuffIcons(HeroActor? body, float deltaTime)
    {
        int count = body?.buffControl.BuffList.Count ?? 0;
        for (int i = 0; i < BuffIcons.Length; i++)
        {
            if (i < count) UpdateBuffIcon(i, body!.buffControl.BuffList[i], deltaTime);
            else BuffIcons[i].BuffOff();
        }
    }

    /// <summary>A buff that has moved up in its list takes its picture along.</summary>
    public void UpdateBuffIcon(int index, BuffInstance buff, float deltaTime)
    {
        AddBuffIcon(index, buff.buffSpec);
        if (BuffIcons[index].UpdateTime(deltaTime, buff)) BuffIcons[index].BuffOff();
    }

    public void AddBuffIcon(int index, BuffSpec buffSpec)
    {
        if (buffSpec.BuffType == BuffType.Buff) BuffIcons[index].BuffOn(buffSpec);
    }

    /// <summary>Those behind it move up.</summary>
    public void RemoveBuffIcon(int index)
    {
        for (int i = index; i < BuffIcons.Length - 1; i++) BuffIcons[i].TakeOver(BuffIcons[i + 1]);
        BuffIcons[^1].BuffOff();
    }
}
