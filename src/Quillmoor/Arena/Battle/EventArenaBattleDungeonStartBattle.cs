namespace Quillmoor;

/// <summary>Both parties of an arena begin to fight.</summary>
public sealed class EventArenaBattleDungeonStartBattle(StageData stage, List<HeroActor> enemies) : EventDungeonStartBattle(stage, enemies);
