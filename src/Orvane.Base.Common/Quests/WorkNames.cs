namespace Orvane.Base.Common.Quests;

/// <summary>The targets by which quests tell the works of one place apart.</summary>
public static class WorkNames
{
    // The forge; the training room reinforces too.
    public const string Craft = "Craft", Disassemble = "Disassemble", Reinforce = "Reinforce", Modify = "Modify";

    // The training room.
    public const string Training = "Training", SkillEnhance = "SkillEnhance", Evolution = "Evolution";

    // What was drawn in the shop.
    public const string Hero = "Hero";

    // Where a potion was taken along.
    public const string Dungeon = "Dungeon", Exploration = "Exploration";
}
