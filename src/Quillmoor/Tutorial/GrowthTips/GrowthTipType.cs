/*
 * The order of these values is the order of the headings on the card.
 */
namespace Quillmoor;

public enum GrowthTipType { EnhanceEquip, EnhanceHero, TranscendHero, EvolveEquip, SkillUpHero, ModifyEquip }
