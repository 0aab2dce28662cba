/*
 * Holds one exploration event's speech id, null until assigned.
 */
namespace Orvane.Network.API.Definitions.Spec;

public class ExplorationEventSpeechSpec { public string SpeechId; }
