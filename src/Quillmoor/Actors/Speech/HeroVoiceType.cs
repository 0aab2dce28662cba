/*
 * Tells the occasions of a hero's voice lines apart.
 */
namespace Quillmoor;

public enum HeroVoiceType { Skill, Die, Revive, Picking1, Picking2, Picking3, Picking4, Picking5, Picking6, Enhance, Transcend, SkillUp, Train }
