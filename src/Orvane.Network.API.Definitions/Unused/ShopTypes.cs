/*
 * Names peddler price levels; Normal, 0, is the default.
 */
namespace Orvane.Network.API.Definitions.Types;

public enum PeddlerSellingPriceType { Normal, Expensive, Overcharging }
